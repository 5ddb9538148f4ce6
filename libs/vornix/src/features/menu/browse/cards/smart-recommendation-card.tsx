import { useWindowDimensions } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { DishPicture } from "./dish-picture";
import { MenuItemCardBody, type MenuItemCardBodyProps } from "./menu-item-card-body";
import { NewBanner } from "./new-banner";

interface SmartRecommendationCardProps extends MenuItemCardBodyProps {
  isImageDisplayed?: boolean;
}

/** The card of a dish in a carousel of recommendations. */
export function SmartRecommendationCard(props: SmartRecommendationCardProps) {
  const { isImageDisplayed, imageURL, imgAltText, indicators } = props;
  const { height } = useWindowDimensions();
  return (
    <Box>
      <Box
        bg="smartRecommendationCardbg"
        overflow="hidden"
        radiusValue={12}
        variant="borderRadiusValue"
      >
        {isImageDisplayed && (
          <Box height={height > 750 ? "140px" : "120px"}>
            <DishPicture alt={imgAltText} imageURL={imageURL && `${imageURL}?_t=1`} />
          </Box>
        )}
        <Box borderColor="menuItemCardBorder" borderTopWidth={0} borderWidth={1} height="180px">
          <MenuItemCardBody {...props} fromSmartRecommendationCard />
        </Box>
      </Box>
      {isImageDisplayed && indicators?.topIndicators && (
        <NewBanner indicator={indicators.topIndicators} />
      )}
    </Box>
  );
}
