import { memo, useMemo } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { getTextFromHtml } from "vornix/widgets/layout/text-from-html";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";
import { dishAddress } from "../../show-dish";
import { AddToCartArea } from "./add-to-cart-area";
import { Badges } from "./badges";
import type { AddHandler, DishOnCard } from "./card-props";
import { NewBanner } from "./new-banner";
import { priceParts } from "./price-parts";
import { SuggestedWinesList } from "./suggested-wines-list";
import { useDishOpener } from "./use-dish-opener";
import { YouMightLikeBanner } from "./you-might-like-banner";

interface ListCardProps extends DishOnCard {
  /** The slugs of the dish's categories, such as "soups-salads/soups". */
  breadCrumbSlug?: string;
  /** Replaces the default way to open the dish in the app. */
  onPress?: () => void;
  /** Called on the site before the dish's page opens. */
  onLeave?: () => void;
  onAddBtnPress?: AddHandler;
  loading?: boolean;
  /** Renders the add button as a plus in a circle. */
  showCircularAddToCartButton?: boolean;
  /** The kind of recommendation, as in `RecommendationRowProps`. */
  from?: string;
  recommendedInMenuDetails?: boolean;
}

const ownSources = ["smart-recommendations", "frequently-order"];

/** A dish's card without a picture, for menus shown as a list. */
export const ListCard = memo(function ListCard(props: ListCardProps) {
  const { slug, breadCrumbSlug, from = "", recommendedInMenuDetails } = props;
  const { indicators, winePairingIds = [] } = props;
  const { isAdvanceOrderingProduct, isUnavailable } = props;
  const isFromSmartRecsOrFrequentlyOrdered = ownSources.includes(from);
  const isGone = isUnavailable && !isAdvanceOrderingProduct;
  const { openOrderableDish } = useDishOpener();
  const { menuDetailModel } = useMenuList();
  const isPhoneApp = useIsPhoneApp();
  const link = useSiteLink(dishAddress(slug), {
    dataLinkInfo: `menu listing | ${props.menuItemName}`,
    inApp: props.onPress ?? (() => openOrderableDish(slug)),
    onPress() {
      if (breadCrumbSlug) menuDetailModel.selectedItemSlug = breadCrumbSlug;
      props.onLeave?.();
    },
  });
  const description = useMemo(
    () => getTextFromHtml({ htmlContent: props.longDescription })?.trim(),
    [props.longDescription],
  );
  const { words, amount } = priceParts(props.displayPrice);
  const priceColor = isGone ? "themeGrey" : "menuItemPriceColor";
  return (
    <Box
      bg={isGone ? "role.section" : recommendedInMenuDetails ? "role.panel" : "menuItemCardBg"}
      pb={props.isSuggested ? 9 : 3}
      pt={3}
      px={4}
      space={2}
    >
      <Pressable accessible={!isPhoneApp} space={1.5} {...link}>
        <HStack justifyContent="space-between" space={4}>
          <Text
            color="menuItemNameColor"
            flex={1}
            isFromSmartRecsOrFrequentlyOrdered={isFromSmartRecsOrFrequentlyOrdered}
            minHeight={isFromSmartRecsOrFrequentlyOrdered && 12}
            noOfLines={3}
            recommendedInMenuDetails={recommendedInMenuDetails}
            variant="menuItemNameWeight"
          >
            {props.menuItemName}
          </Text>
          <HStack alignItems="baseline" mr={indicators?.topIndicators && 10} space={1}>
            {words ? (
              <Text color={priceColor} isUnavailable={isGone} variant="startingAtText">
                {words}
              </Text>
            ) : null}
            <Text color={priceColor} isUnavailable={isGone} variant="startingAtPrice">
              {amount}
            </Text>
          </HStack>
        </HStack>
        {description && !isFromSmartRecsOrFrequentlyOrdered && !recommendedInMenuDetails ? (
          <Text
            color="menuDetailsItemDescriptionColor"
            maxWidth="72%"
            variant="listDescriptionText"
          >
            {description}
          </Text>
        ) : null}
      </Pressable>
      <HStack alignItems="center" minHeight="44px" space={3}>
        <Badges badges={indicators?.bottomIndicators} size={6} />
        <Text color="textCTAColor" flex={1} fontSize="xs">
          {isAdvanceOrderingProduct ? props.unAvailableMessage : ""}
        </Text>
        <Box width={{ base: "108px", lg: "120px" }}>
          <AddToCartArea
            {...props}
            dataLinkInfo="list card | add"
            isRound={props.showCircularAddToCartButton ?? false}
            isUnavailable={isGone}
          />
        </Box>
      </HStack>
      {winePairingIds.length > 0 && <SuggestedWinesList winePairingIds={winePairingIds} />}
      {indicators?.topIndicators && <NewBanner indicator={indicators.topIndicators} />}
      {props.isSuggested && <YouMightLikeBanner bottom="6px" />}
    </Box>
  );
});
