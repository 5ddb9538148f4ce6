import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { ActionButtions } from "../../page/actions/action-buttons";
import { ImageMapperCarousel } from "../../page/banners/image-mapper-carousel";
import { Amenities } from "../../page/info/amenities";
import { CurrentStatus } from "../../page/info/current-status";
import { HolidayMessage } from "../../page/info/holiday-message";
import { MapSection } from "../../page/info/map-section";
import { RestaurantAboutSection } from "../../page/info/restaurant-about-section";
import { RestaurantInfo } from "../../page/info/restaurant-info";
import { RestaurantTimings } from "../../page/info/restaurant-timings";
import { usePageModel } from "../../page/use-page-model";
import { Waitlist } from "../../page/visit/waitlist";
import { ExploreLink } from "./explore-link";
import { FavoriteToggle } from "./favorite-toggle";
import { GettingHere } from "./getting-here";
import { GuestParking } from "./guest-parking";
import { Notice } from "./notice";
import { OnPicture } from "./on-picture";
import type { LayoutProps } from "./parts";
import { RestaurantImage } from "./restaurant-image";
import { sharePage } from "./share-page";

/** The restaurant page's layout for narrow windows. */
export const NarrowLayout = observer(function NarrowLayout(props: LayoutProps) {
  const { restaurant } = props;
  const { displayBrandImageInRestDetails, targeters } = usePageModel();
  const picture = displayBrandImageInRestDetails && restaurant.restaurantImage?.largeImage;
  return (
    <>
      <ImageMapperCarousel data={targeters} />
      <MapSection />
      <RestaurantInfo
        more={<ExploreLink />}
        restaurantInfo={restaurant}
        shareRestInfo={sharePage}
        star={<FavoriteToggle key={restaurant.restaurantNumber} restaurant={restaurant} />}
      />
      <HolidayMessage />
      <CurrentStatus />
      <Waitlist hideWaitlistSection={props.hideWaitlistSection} />
      <OnPicture fileName="rd-timings-bg-mobile">
        <RestaurantTimings restaurantInfo={restaurant} />
      </OnPicture>
      <Box bg="restaurantDetailsAmenetiesbgColor">
        <Amenities />
        <GuestParking />
      </Box>
      <ActionButtions onPress={props.order} orderTogoDisabled={props.isOrderTogoDisabled} />
      {restaurant.extendedRestDesc ? (
        <GettingHere extendedRestDesc={restaurant.extendedRestDesc} />
      ) : null}
      <Divider bg="restaurantDetailsAboutSectionDividerColor" />
      <OnPicture fileName="rd-about-bg-mobile">
        <RestaurantAboutSection description={restaurant.restaurantDescription} />
        {picture ? <RestaurantImage largeImage={picture} /> : null}
        <Notice hasDivider={!picture} />
      </OnPicture>
    </>
  );
});
