import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { ActionButtions } from "../../page/actions/action-buttons";
import { Amenities } from "../../page/info/amenities";
import { CurrentStatus } from "../../page/info/current-status";
import { HolidayMessage } from "../../page/info/holiday-message";
import { MapSection } from "../../page/info/map-section";
import { RestaurantAboutSection } from "../../page/info/restaurant-about-section";
import { RestaurantTimings } from "../../page/info/restaurant-timings";
import { usePageModel } from "../../page/use-page-model";
import { Waitlist } from "../../page/visit/waitlist";
import { FavoriteToggle } from "./favorite-toggle";
import { GettingHere } from "./getting-here";
import { GuestParking } from "./guest-parking";
import { Notice } from "./notice";
import { OnPicture } from "./on-picture";
import type { LayoutProps } from "./parts";
import { RestaurantImage } from "./restaurant-image";
import { WideInfo } from "./wide-info";

/** The restaurant page's layout for wide windows. */
export const WideLayout = observer(function WideLayout(props: LayoutProps) {
  const { restaurant } = props;
  const { displayBrandImageInRestDetails, restaurantAmenities } = usePageModel();
  const [height, setHeight] = useState(400);
  const { extendedRestDesc, restaurantImage } = restaurant;
  const border = extendedRestDesc ? column : undefined;
  return (
    <>
      <HStack alignItems="flex-start">
        <Box flex={1}>
          <MapSection height={height} />
        </Box>
        <Box
          flex={1}
          minHeight="400px"
          onLayout={({ nativeEvent }) => setHeight(Math.round(nativeEvent.layout.height))}
        >
          <WideInfo
            hideWaitlistSection={props.hideWaitlistSection}
            restaurant={restaurant}
            star={<FavoriteToggle key={restaurant.restaurantNumber} restaurant={restaurant} />}
          />
          <CurrentStatus />
          <OnPicture fileName="rd-waitlist-bg-desktop" flex={1} justifyContent="center">
            <Waitlist hideWaitlistSection={props.hideWaitlistSection} />
          </OnPicture>
        </Box>
      </HStack>
      <HolidayMessage />
      <OnPicture fileName="rd-about-bg-desktop">
        <HStack {...contained} alignItems="stretch">
          <Box flex={1} {...border}>
            <RestaurantAboutSection description={restaurant.restaurantDescription} />
            {restaurantAmenities.length ? (
              <Divider bg="restaurantDetailsSeparatorDividerColor" mx={4} width="auto" />
            ) : null}
            <Amenities />
            <GuestParking />
          </Box>
          <Box flex={{ base: 1.6, lg: 1 }} {...border}>
            <RestaurantTimings restaurantInfo={restaurant} />
          </Box>
          <Box width={actions}>
            <ActionButtions onPress={props.order} orderTogoDisabled={props.isOrderTogoDisabled} />
          </Box>
        </HStack>
        <Box {...contained} pr={actions}>
          {extendedRestDesc ? <GettingHere extendedRestDesc={extendedRestDesc} /> : null}
          {displayBrandImageInRestDetails ? (
            <RestaurantImage largeImage={restaurantImage?.largeImage} />
          ) : null}
          <Notice />
        </Box>
      </OnPicture>
    </>
  );
});

const column = {
  borderColor: "restaurantDetailsSeparatorDividerColor",
  borderRightWidth: 1,
} as const;

/** The width of the buttons' column. */
const actions = { base: "200px", lg: "280px" };

const contained = { alignSelf: "center", maxWidth: "1266px", width: "100%" } as const;
