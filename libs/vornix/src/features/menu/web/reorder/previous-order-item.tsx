import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { ReorderItem } from "vornix/features/orders/history/reorder-items";
import { noOnlineOrders, takesOnlineOrders } from "vornix/features/restaurants/online-orders";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Tooltip } from "vornix/ui/overlay/tooltip";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { AddButton } from "../../browse/cards/add-buttons";
import { DishPicture } from "../../browse/cards/dish-picture";
import { unavailable, writeCalories } from "../../browse/reorder/past-order-item";
import { PlusIcon } from "./plus-icon";

interface PreviousOrderItemProps {
  item: ReorderItem;
  orderId: string;
}

export const PreviousOrderItem = observer(function PreviousOrderItem(
  props: PreviousOrderItemProps & { isLast: boolean },
) {
  const { item, isLast } = props;
  const { menuListModel, orderHistoryModel } = useMenuList();
  const { isImageDisplayed } = menuListModel;
  const isAvailable =
    item.isAvailable && !orderHistoryModel.makeItemUnavailbeIfAlcohol(item.isAlcohol);
  return (
    <HStack
      alignItems="center"
      borderBottomWidth={isLast ? 0 : 1}
      borderColor="themeSectionSeparator"
      py={4}
      space={{ base: 3, md: 5 }}
    >
      {isImageDisplayed && (
        <Box
          // In very narrow windows, the picture shrinks to leave room for the dish's name.
          flexShrink={1}
          height={{ base: "70px", md: "90px" }}
          overflow="hidden"
          radiusValue={5}
          variant="borderRadiusValue"
          width={{ base: "94px", md: "120px" }}
        >
          <DishPicture alt="" imageURL={item.imageUrl} />
        </Box>
      )}
      <Box flex={1} minWidth="84px" space={0.5}>
        <Text variant="previousOrderItemName">{item.name}</Text>
        {item.customizations?.map((customization, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a text may occur twice
          <Text color="themeGrey" fontSize={{ base: 12, md: 14 }} key={index}>
            {customization}
          </Text>
        ))}
        {isImageDisplayed && (
          <Text color="themeGrey" fontSize={{ base: 12, md: 14 }}>
            {writeCalories(item.calorieCount)}
          </Text>
        )}
      </Box>
      {isAvailable ? (
        <>
          <Text variant="previousOrderItemPrice">
            {menuListModel.showFormattedPrice(item.price)}
          </Text>
          <AddThisItem {...props} />
        </>
      ) : (
        <Text
          color="previousOrderItemStatus"
          maxWidth="120px"
          textAlign="right"
          variant="previousOrderItemStatus"
        >
          {unavailable}
        </Text>
      )}
    </HStack>
  );
});

const AddThisItem = observer(function AddThisItem({ item, orderId }: PreviousOrderItemProps) {
  const menuList = useMenuList();
  const { reorderPageAddButtonType: look } = menuList.menuListModel;
  const takesOrders = takesOnlineOrders(menuList.orderSettingsModel.currentRestaurant);
  const place = useIsNarrow()
    ? "reorder previous order accordion mobile content"
    : "reorder accordion desktop content";
  const onPress = () => void menuList.reOrderAddToCart(orderId, item.id);
  const button =
    look === "ROUND" ? (
      <AddButton
        alignSelf="center"
        dish={item.name}
        isDisabled={!takesOrders}
        isRound
        onPress={onPress}
      />
    ) : (
      <Button
        accessibilityLabel={`Add ${item.name}`}
        isDisabled={!takesOrders}
        minHeight="44px"
        minWidth="44px"
        onPress={onPress}
        px={3}
        py={0}
        variant="previousOrderItemAddCta"
      >
        {look === "TEXT" ? "ADD" : <PlusIcon />}
      </Button>
    );
  return (
    <Tooltip hasArrow label={takesOrders ? "Add this item only" : noOnlineOrders()} openDelay={500}>
      <TrackComp dataLinkInfo={`${place} | add this item only`}>{button}</TrackComp>
    </Tooltip>
  );
});
