import { memo } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import type { ReorderItem } from "vornix/features/orders/history/reorder-items";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { DishPicture } from "../cards/dish-picture";

interface PastOrderItemProps {
  item: ReorderItem;
  orderId: string;
}

export const unavailable = "CURRENTLY UNAVAILABLE";

/** Adds the unit to a number. Returns other texts unchanged. */
export const writeCalories = (calories: string | null | undefined) =>
  calories && !Number.isNaN(Number(calories)) ? `${Number(calories)} cal.` : calories;

export const PastOrderItem = memo(function PastOrderItem({ item, orderId }: PastOrderItemProps) {
  const menuList = useMenuList();
  const { isImageDisplayed, showFormattedPrice } = menuList.menuListModel;
  const price = showFormattedPrice.call(menuList.menuListModel, item.price);
  const { name, customizations = [], isAvailable, calorieCount } = item;
  return (
    <HStack borderColor="recentOrderBorder" borderTopWidth={1} px={4} py={3} space={3}>
      {isImageDisplayed && (
        <Box space={1} width="94px">
          <Box height="70px" overflow="hidden" radiusValue={5} variant="borderRadiusValue">
            <DishPicture alt="" imageURL={item.imageUrl} />
          </Box>
          <Text fontSize={14} fontWeight={500}>
            {price}
          </Text>
        </Box>
      )}
      <Box flex={1} justifyContent="space-between" space={2}>
        <Box space={0.5}>
          <Text fontSize={14} fontWeight={500}>
            {name}
          </Text>
          {customizations.map((customization, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a text may occur twice
            <Text color="themeGrey" fontSize={12} key={index}>
              {customization}
            </Text>
          ))}
        </Box>
        <HStack alignItems="center" justifyContent="space-between" minHeight="44px" space={2}>
          <Text color={isImageDisplayed ? "themeGrey" : undefined} flexShrink={1} fontSize={12}>
            {isImageDisplayed ? writeCalories(calorieCount) : price}
          </Text>
          {isAvailable ? (
            <Button
              accessibilityLabel={`Add ${name}`}
              borderColor="secondary.300"
              borderWidth={1}
              height="36px"
              hitSlop={4}
              onPress={() => void menuList.reOrderAddToCart(orderId, item.id)}
              px={3}
              py={0}
              variant="unstyled"
              _text={{ color: "secondary.300", fontSize: 12, fontWeight: 500 }}
            >
              {addThisItem}
            </Button>
          ) : (
            <Text color="secondary.300" fontSize={12} fontWeight={500}>
              {unavailable}
            </Text>
          )}
        </HStack>
      </Box>
    </HStack>
  );
});

export const addThisItem = "ADD THIS ITEM";
