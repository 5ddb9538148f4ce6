import { observer } from "mobx-react-lite";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { FlatList } from "vornix/ui/elements/flat-list";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { DishPicture } from "../cards/dish-picture";
import { addThisItem, writeCalories } from "./past-order-item";
import { ReorderTitle } from "./reorder-title";

interface FrequentlyOrderedItemsProps {
  frequentlyOrderedItems: readonly DecodedMenuItem[];
}

/** A row of dishes that the guest often orders. */
export const FrequentlyOrderedItems = (props: FrequentlyOrderedItemsProps) => (
  <Box>
    <ReorderTitle>{"FREQUENTLY ORDERED ITEMS"}</ReorderTitle>
    <FlatList
      contentContainerStyle={content}
      data={props.frequentlyOrderedItems}
      horizontal
      keyExtractor={({ id }) => id}
      mx={-4}
      renderItem={drawItem}
      showsHorizontalScrollIndicator={false}
    />
  </Box>
);

const content = { gap: 12, paddingHorizontal: 16, paddingVertical: 4 };

const drawItem = ({ item }: { item: DecodedMenuItem }) => <OftenOrdered item={item} />;

const OftenOrdered = observer(({ item }: { item: DecodedMenuItem }) => {
  const menuList = useMenuList();
  const { isImageDisplayed, currentAddToCartLoadingItemID } = menuList.menuListModel;
  const { id, name, isSimpleProduct, calorieCount, displayPrice } = item;
  const isAdding = currentAddToCartLoadingItemID === id;
  const add = () => {
    if (isAdding) return;
    inBackground(menuList.addRecommendedItemToCart(id, isSimpleProduct, "frequently-order"));
  };
  return (
    <HStack
      bg="frequentlyOrderedItemBackground"
      overflow="hidden"
      radiusValue={16}
      shadow={1}
      variant="borderRadiusValue"
    >
      {isImageDisplayed && (
        <Box height="133px" width="132px">
          <DishPicture alt="" imageURL={item.imageUrl} />
        </Box>
      )}
      <Box
        justifyContent="space-between"
        p={3}
        space={2}
        width={isImageDisplayed ? "180px" : "284px"}
      >
        <Box space={0.5}>
          <Text fontSize={14} fontWeight={500} noOfLines={2}>
            {name}
          </Text>
          <Text color="frequentlyOrderedItemSubText" fontSize={12}>
            {[displayPrice, isImageDisplayed && writeCalories(calorieCount)]
              .filter(Boolean)
              .join("  |  ")}
          </Text>
        </Box>
        <Button
          accessibilityLabel={`Add ${name}`}
          bg="reorderAddItemBg"
          borderColor="secondary.300"
          borderWidth={1}
          height="36px"
          hitSlop={4}
          onPress={add}
          px={3}
          py={0}
          _text={{ color: "reorderAddItem", fontSize: 12, fontWeight: 500 }}
        >
          {isAdding ? <Spinner color="reorderAddItem" /> : addThisItem}
        </Button>
      </Box>
    </HStack>
  );
});
