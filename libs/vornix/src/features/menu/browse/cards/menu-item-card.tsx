import { memo, useState } from "react";
import type { ColorToken } from "vornix/theme/colors/color-tokens";
import { Box } from "vornix/ui/elements/box";
import { DishPicture } from "./dish-picture";
import { MenuItemCardBody, type MenuItemCardBodyProps } from "./menu-item-card-body";
import { NewBanner } from "./new-banner";
import { YouMightLikeBanner } from "./you-might-like-banner";

export interface MenuItemCardProps extends MenuItemCardBodyProps {
  isImageDisplayed?: boolean;
  /** No picture or banner renders until this has been true. */
  inMobileView?: boolean;
  /** Gives the card the background of a `SmartRecommendationCard`. */
  isRecommended?: boolean;
  recommendedInMenuDetails?: boolean;
}

/** A dish's card. Its picture, if any, is above the text. */
export const MenuItemCard = memo(function MenuItemCard(props: MenuItemCardProps) {
  const { inMobileView = false, isImageDisplayed, indicators, isSuggested } = props;
  const [isSeen, setIsSeen] = useState(inMobileView);
  if (inMobileView && !isSeen) setIsSeen(true);
  return (
    <Box variant="menuCardShadow" width={props.fromRecommendationsSlider ? "100%" : widths}>
      <Box bg={groundOf(props)} overflow="hidden" variant="boxBorderRadius">
        {isImageDisplayed && (
          <Box height="105px">
            {isSeen && <DishPicture alt={props.imgAltText} imageURL={props.imageURL} />}
          </Box>
        )}
        <Box
          borderColor="menuItemCardBorder"
          borderTopWidth={isImageDisplayed ? 0 : 1}
          borderWidth={1}
          height={{ base: "132px", md: "150px" }}
          variant="vstackBorderBottomRadius"
        >
          <MenuItemCardBody {...props} />
        </Box>
      </Box>
      {isSeen && isImageDisplayed && (
        <>
          {isSuggested && <YouMightLikeBanner top="78px" />}
          {indicators?.topIndicators && <NewBanner indicator={indicators.topIndicators} />}
        </>
      )}
    </Box>
  );
});

const widths = { base: "100%", md: "295px", lg: "299px", xl: "300px" };

function groundOf({ isRecommended, recommendedInMenuDetails }: MenuItemCardProps): ColorToken {
  if (isRecommended) return "smartRecommendationCardbg";
  return recommendedInMenuDetails ? "recommendedInMenuDetailsBgColor" : "menuItemCardBg";
}
