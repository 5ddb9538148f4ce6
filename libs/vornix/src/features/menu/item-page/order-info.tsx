import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { CourseChangeSwitch } from "vornix/features/cart/view/course-change-switch";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { offersOnlineOrders } from "vornix/features/restaurants/online-orders";
import { inBackground } from "vornix/foundation/guards/in-background";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { AddToCartButton } from "./order/add-to-cart-button";
import { CallNowCta, takesOrdersByPhone } from "./order/call-now-cta";
import { ItemIsForInput } from "./order/item-is-for-input";
import { QuantitySelector } from "./order/quantity-selector";
import { submitDish } from "./order/submit-dish";
import { type ItemPlace, useDetailModel } from "./place";

interface OrderInfoProps {
  /** Where the guest customizes the dish. */
  orderType?: ItemPlace;
}

/** The bar below a dish, with its quantity and the button that adds it. */
export const OrderInfo = observer(function OrderInfo({ orderType }: OrderInfoProps) {
  const { orderSettingsModel, isLocationSelectionMandatory } = useMenuList();
  const model = useDetailModel(orderType);
  const isNarrow = useIsNarrow();
  const { bottom } = useInsets();
  const { currentRestaurant } = orderSettingsModel;
  const isOffered = offersOnlineOrders(currentRestaurant);
  const isCalled = takesOrdersByPhone(currentRestaurant);
  return (
    <Box
      // On the site, the bar has a place of its own below the content.
      _web={{ position: "sticky" }}
      bg="orderInfoBg"
      bottom={0}
      left={0}
      position="absolute"
      right={0}
      shadow={5}
    >
      {model.isDisplayCourseForOrderAhead && (
        <Box borderBottomWidth={1} borderColor="themeSectionSeparator" px={4}>
          <CourseChangeSwitch
            isChecked={model.isItemCourseSwitched}
            label={model.coursingSwitchLabel}
            onToggle={() => model.setIsItemCourseSwitched(!model.isItemCourseSwitched)}
          />
        </Box>
      )}
      {(isOffered || !isLocationSelectionMandatory) && (
        <HStack
          alignItems="center"
          justifyContent="space-between"
          pb={`${isCalled ? 8 : Math.max(bottom, 8)}px`}
          // In narrow windows, the row starts with an arrow button, whose touch area already leaves
          // a gap beside the arrow.
          pl={{ base: 1, md: 4 }}
          pr={4}
          pt={2}
          space={{ base: 1, md: 3 }}
        >
          {!isNarrow && model.displayGuestNameField && !model.menuItem.isUnavailable && (
            <ItemIsForInput orderType={orderType} />
          )}
          <Action orderType={orderType} />
        </HStack>
      )}
      {!isOffered && <CallNowCta />}
    </Box>
  );
});

/** The quantity and the button, or the reason why the dish can't be added. */
const Action = observer(function Action({ orderType = "menu-details" }: OrderInfoProps) {
  const menuList = useMenuList();
  const { menuListModel, restaurantId } = menuList;
  const model = useDetailModel(orderType);
  const { price, isAlcohol, toolTipMessage = "", isDineInOnly, ...item } = model.menuItem;
  const { isAdvanceOrderingProduct, isUnavailable } = item;
  const isFocused = useIsFocusedHook();
  const submit = useMemo(
    () => oneAtATime(() => submitDish(menuList, orderType)),
    [menuList, orderType],
  );
  const isDrink = model.disableAddForIsBeverageItem;
  const isRefused = Boolean(restaurantId) && (isUnavailable || isDineInOnly || isDrink);
  if (isRefused && !isAdvanceOrderingProduct) {
    return <Reason isUnavailable={isUnavailable} />;
  }

  const change = (step: number) => menuList.updateQuantity(model.quantity + step, orderType);
  const button = (
    <AddToCartButton
      isAdvanceOrderingProduct={isAdvanceOrderingProduct}
      isAlcohol={isAlcohol}
      isDineInOnly={isDineInOnly}
      isUnavailable={isUnavailable}
      orderType={orderType}
      isDineinOrder={menuListModel.isDineinOrder}
      // After the dish has been added, ignore presses while its page closes.
      onPress={() => isFocused && inBackground(submit())}
      price={restaurantId ? price : 0}
      showPrice={model.showPrice}
    />
  );
  return (
    <>
      <QuantitySelector
        maxQuantityThreshold={menuListModel.maxQuantityThreshold}
        onDecrement={() => change(-1)}
        onIncrement={() => change(1)}
        quantity={model.quantity}
      />
      <Box
        flex={1}
        maxWidth="395px"
        // Keeps the button wide enough beside a long guest name.
        minWidth={{ md: "260px", lg: orderType === "menu-details" ? "395px" : "350px" }}
        space={1}
      >
        {isRefused && <Text variant="advanceOrderMessageText">{item.unAvailableMessage}</Text>}
        {isAlcohol && toolTipMessage ? (
          <Tooltip hasArrow label={toolTipMessage} openDelay={100}>
            <Box pointerEvents="none">{button}</Box>
          </Tooltip>
        ) : (
          button
        )}
      </Box>
    </>
  );
});

const Reason = observer(function Reason({ isUnavailable }: { isUnavailable?: boolean }) {
  const { isDineinOrder } = useMenuList().menuListModel;
  const served = isDineinOrder ? t("label.order_with_your_server", "Order With Server") : undefined;
  return (
    <Text
      color="textCTAColor"
      flex={1}
      fontWeight={600}
      lineHeight="44px"
      textAlign="center"
      textTransform="uppercase"
    >
      {isUnavailable ? "Currently Unavailable" : (served ?? "Dine In Only")}
    </Text>
  );
});
