import { observer } from "mobx-react-lite";
import { DishPicture } from "vornix/features/menu/browse/cards/dish-picture";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { PopoverContent } from "vornix/ui/overlay/popover";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { IconButton } from "vornix/widgets/small/icon-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface AddedItemsProps {
  onClose: () => void;
  onViewCart: () => void;
}

/** The popover's content: the dishes that were just added to the cart. */
export const AddedItems = observer(function AddedItems({ onClose, onViewCart }: AddedItemsProps) {
  const { cartModel, menuListModel } = useMenuList();
  const isApp = useIsPhoneApp();
  const items = cartModel.currentItemAddedToCart ?? [];
  return (
    <PopoverContent
      accessibilityLabel="Item(s) added to cart"
      bg="modalLightBg"
      borderColor="primary.100"
      borderWidth={1}
      overflow="hidden"
      radiusValue={8}
      variant="popoverRadius"
      width="300px"
    >
      <HStack
        alignItems="center"
        bg={isApp ? "itemAddToCartPopupBackgroundMobile" : "itemAddToCartPopupBackground"}
        pl={3}
        space={2}
      >
        <BrandIcon
          height={18}
          iconName={isApp ? "circle-check-green-mobile" : "circle-check-green"}
          width={18}
        />
        <Text
          accessibilityLiveRegion="polite"
          color={isApp ? "role.heading" : "white"}
          flex={1}
          fontWeight={500}
        >
          Item(s) added to cart
        </Text>
        <IconButton
          iconColor={isApp ? "grey300" : "white"}
          iconName="close"
          iconSize={16}
          label="Close"
          onPress={onClose}
        />
      </HStack>
      <VStack p={3} space={3}>
        {items.map(({ imageUrl, menuTitle, quantity }, index) => (
          <HStack key={`${menuTitle} ${String(index)}`} alignItems="center" space={3}>
            {menuListModel.isImageDisplayed && (
              <Box
                height="52px"
                overflow="hidden"
                radiusValue={6}
                variant="borderRadiusValue"
                width="72px"
              >
                <DishPicture alt={menuTitle} imageURL={imageUrl} />
              </Box>
            )}
            <Box flex={1}>
              <Text color="role.text" noOfLines={2}>
                {menuTitle}
              </Text>
              <Text color="role.muted" fontSize="xs">{`Quantity ${quantity}`}</Text>
            </Box>
          </HStack>
        ))}
        <TrackComp dataLinkInfo="item added to cart popup | view cart">
          <Button
            _text={{ color: "white", textTransform: "uppercase" }}
            bg="secondary.300"
            onPress={onViewCart}
            radiusValue={6}
            variant="borderRadiusValue"
          >
            View Cart
          </Button>
        </TrackComp>
      </VStack>
    </PopoverContent>
  );
});
