import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { SheetTitle } from "vornix/widgets/sheets/sheet-title";
import { SidePanel } from "vornix/widgets/sheets/side-panel";
import { IconButton } from "vornix/widgets/small/icon-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { OrderRows } from "../order-rows";
import { useDineInOrder } from "../use-dine-in-order";

/** Shows the cart's dishes in an action sheet, or in a side panel on wide screens. */
export const CartDetails = observer(function CartDetails() {
  const { dineInOrderModel: model } = useDineInOrder();
  const state = {
    isOpen: model.isCartDetailsOpen,
    onClose: () => model.setIsCartDetailsOpen(false),
  };
  if (useIsNarrow())
    return (
      <ActionSheetWrapper
        {...state}
        contentProps={{ p: 0 }}
        renderContent={<CartDetailsContainer />}
        title={<CartDetailsHeader />}
      />
    );
  return (
    <SidePanel {...state} label="Cart Items" width={375}>
      <CartDetailsHeader />
      <CartDetailsContainer />
    </SidePanel>
  );
});

const CartDetailsHeader = observer(function CartDetailsHeader() {
  const { cartItemsCount: count, dineInOrderModel: model } = useDineInOrder();
  const { platformUtil } = useStore();
  const isApp = useIsPhoneApp();
  const close = () => model.setIsCartDetailsOpen(false);
  const title = `${count} Cart ${count > 1 ? "Items" : "Item"}`;
  return (
    <HStack
      alignItems="center"
      borderBottomWidth={1}
      borderColor="themeSectionSeparator"
      minHeight="56px"
      px={4}
      space={3}
    >
      <SheetTitle color="role.heading" fontSize={18} role="heading">
        {title}
      </SheetTitle>
      <Box bg="themeSectionSeparator" height="18px" width="1px" />
      <TrackComp dataLinkInfo="edit cart items dipo checkout">
        <Pressable
          onPress={() => {
            close();
            if (isApp) platformUtil.navigateToRoute("/Cart");
            else platformUtil.redirectToURL("/menu?opnSldr=true");
          }}
          {...extraTouchArea(12)}
        >
          <Text color="secondary.300" fontSize={16}>
            Edit
          </Text>
        </Pressable>
      </TrackComp>
      <TrackComp dataLinkInfo="close cart items detail slider dipo checkout">
        <IconButton
          iconName="close"
          iconSize={24}
          label="close"
          ml="auto"
          mr="-10px"
          onPress={close}
        />
      </TrackComp>
    </HStack>
  );
});

const CartDetailsContainer = observer(function CartDetailsContainer() {
  const { cartOrder, dineInOrderModel, itemsForCartDetails: rows } = useDineInOrder();
  return (
    <>
      <ScrollView
        contentContainerStyle={{ padding: 16 }}
        flexGrow={0}
        flexShrink={1}
        showsVerticalScrollIndicator={false}
      >
        <OrderRows rows={rows} />
      </ScrollView>
      <HStack
        borderColor="themeSectionSeparator"
        borderTopWidth={1}
        justifyContent="space-between"
        p={4}
      >
        <Text color="role.heading" fontSize={16} fontWeight={500}>
          Subtotal
        </Text>
        <Text color="primary.100" fontSize={16} fontWeight={500}>
          {dineInOrderModel.getFormattedPrice(cartOrder?.subTotalWithoutItemDiscount)}
        </Text>
      </HStack>
    </>
  );
});
