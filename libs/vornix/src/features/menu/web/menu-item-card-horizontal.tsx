import { memo } from "react";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { DishPicture } from "../browse/cards/dish-picture";
import type { MenuItemCardProps } from "../browse/cards/menu-item-card";
import { MenuItemCardBody } from "../browse/cards/menu-item-card-body";
import { NewBanner } from "../browse/cards/new-banner";
import { YouMightLikeBanner } from "../browse/cards/you-might-like-banner";

const height = "160px";
const pictureWidth = "258px";

/** A dish's card with the picture on the left. */
export const MenuItemCardHorizontal = memo(function MenuItemCardHorizontal(
  props: MenuItemCardProps,
) {
  const { imageURL, imgAltText, indicators, isImageDisplayed, isRecommended } = props;
  return (
    <Box variant="menuCardShadow">
      <HStack
        bg={isRecommended ? "smartRecommendationCardbg" : "menuItemCardBg"}
        borderColor="menuItemCardBorder"
        borderWidth={1}
        height={height}
        overflow="hidden"
        radiusValue={8}
        variant="borderRadiusValue"
      >
        {isImageDisplayed && (
          <Box width={pictureWidth}>
            <DishPicture alt={imgAltText} imageURL={imageURL && `${imageURL}?_t=1`} />
          </Box>
        )}
        <Box flex={1}>
          <MenuItemCardBody {...props} fromRecommendationsSlider={false} />
        </Box>
      </HStack>
      {isImageDisplayed && (
        <Box height={height} position="absolute" width={pictureWidth}>
          {props.isSuggested && <YouMightLikeBanner bottom={0} isLarge />}
          {indicators?.topIndicators && <NewBanner indicator={indicators.topIndicators} isLarge />}
        </Box>
      )}
    </Box>
  );
});
