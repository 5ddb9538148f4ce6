import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { AddToCartArea, type AddToCartAreaProps } from "./add-to-cart-area";
import { Badges } from "./badges";
import { CardPrice, type CardPriceProps } from "./card-price";
import { PressGuard } from "./press-guard";

export interface MenuItemCardBodyProps extends AddToCartAreaProps, CardPriceProps {
  /** Uses the layout of the recommendations carousel. */
  fromSmartRecommendationCard?: boolean;
  fromRecommendationsSlider?: boolean;
}

/** The part of a dish's card with its name and price. */
export const MenuItemCardBody = observer(function MenuItemCardBody(props: MenuItemCardBodyProps) {
  const { fromSmartRecommendationCard, fromRecommendationsSlider, sodiumIndicator } = props;
  const { isMenuItemNameThreeLines } = useMenuList().menuListModel;
  const hasThreeLines = useIsNarrow() && isMenuItemNameThreeLines;
  const name = (
    <Text
      color="menuItemNameColor"
      noOfLines={hasThreeLines && !fromSmartRecommendationCard ? 3 : 2}
      variant="menuItemNameWeight"
    >
      {props.menuItemName}
    </Text>
  );
  if (fromSmartRecommendationCard) {
    return (
      <Box flex={1} justifyContent="space-between" p={3}>
        <Box>
          {name}
          <CardPrice {...props} />
        </Box>
        <Box pointerEvents="box-none">
          <AddToCartArea {...props} />
        </Box>
      </Box>
    );
  }
  const badgeSize = sodiumIndicator ? 4 : fromRecommendationsSlider ? 5 : 6;
  return (
    <Box flex={1} justifyContent="space-between" px={2.5} py={2}>
      <Box minHeight={{ base: "64px", md: "72px" }}>
        <Box height={isMenuItemNameThreeLines && { base: "57px", lg: "49px" }}>{name}</Box>
        <PressGuard>
          <CardPrice {...props} />
        </PressGuard>
      </Box>
      <HStack alignItems="center" pointerEvents="box-none" space={2}>
        <Badges
          badges={props.indicators?.bottomIndicators}
          size={badgeSize}
          sodium={sodiumIndicator}
        />
        <Box flex={1} minWidth="56px" pointerEvents="box-none">
          <AddToCartArea {...props} />
        </Box>
      </HStack>
    </Box>
  );
});
