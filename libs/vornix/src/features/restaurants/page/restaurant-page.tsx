import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { BrandBgImage } from "vornix/widgets/brand/brand-bg-image";
import { share } from "vornix/widgets/layout/share";
import { ActionButtions } from "./actions/action-buttons";
import { ImageMapperCarousel } from "./banners/image-mapper-carousel";
import { CallBar } from "./frame/call-bar";
import { PageHeader } from "./frame/page-header";
import { ResataurantDetailsSkeleton } from "./frame/resataurant-details-skeleton";
import { StickyBtn } from "./frame/sticky-btn";
import { FindRestaurantButton, UnknownRestaurant } from "./frame/unknown-restaurant";
import { orderToGo, takesToGo } from "./go-to";
import { Amenities } from "./info/amenities";
import { CurrentStatus } from "./info/current-status";
import { HolidayMessage } from "./info/holiday-message";
import { MapSection } from "./info/map-section";
import { PoliteNotice } from "./info/polite-notice";
import { RestaurantAboutSection } from "./info/restaurant-about-section";
import { RestaurantInfo } from "./info/restaurant-info";
import { RestaurantTimings } from "./info/restaurant-timings";
import { usePageModel } from "./use-page-model";
import { Waitlist } from "./visit/waitlist";

interface RestaurantPageProps {
  /** Without a number, the page loads no restaurant. */
  restaurantNumber?: string;
  goBack: () => void;
}

/** The app's page of a restaurant. */
export const RestaurantPage = observer(function RestaurantPage(props: RestaurantPageProps) {
  const { restaurantNumber: wanted, goBack } = props;
  const { restaurant: store, user } = useStore();
  const { selectedRestaurantInLocation: found, areTargetersAwaited } = usePageModel();
  const isFound = Boolean(found) && (!wanted || found?.restaurantNumber === wanted);

  // biome-ignore lint/correctness/useExhaustiveDependencies: loads only for another restaurant
  useEffect(() => {
    if (!wanted || isFound || !store) return;
    void ignoreFailure(store.fetchLocationRestaurant(user.currentUserLocation, wanted));
  }, [wanted, store]);

  if (found && isFound && !areTargetersAwaited) {
    return found.features?.isPermanentlyClosed ? (
      <ClosedForGood goBack={goBack} restaurant={found} />
    ) : (
      <Page goBack={goBack} restaurant={found} />
    );
  }
  const isKnown = isFound || /^\d+$/.test(wanted ?? "");
  return isKnown ? (
    <ResataurantDetailsSkeleton goBack={goBack} />
  ) : (
    <UnknownRestaurant goBack={goBack} />
  );
});

interface PageProps {
  restaurant: RestaurantDetails;
  goBack: () => void;
}

const shareRestInfo = (title: string, url: string, text: string) =>
  void share({ title, type: "general", message: `${text} \n${url}` });

/** The page of a permanently closed restaurant, with a button to find another one. */
const ClosedForGood = ({ restaurant, goBack }: PageProps) => (
  <Box bg="mobileBg" flex={1}>
    <PageHeader goBack={goBack} />
    <MapSection />
    <RestaurantInfo restaurantInfo={restaurant} shareRestInfo={shareRestInfo} />
    <Center flex={1} justifyContent="flex-start" pt={4} px={8} space={6}>
      <Text color="role.body" fontSize={16} textAlign="center">
        This restaurant has closed for good.
      </Text>
      <FindRestaurantButton />
    </Center>
  </Box>
);

/** Keeps the scrolled content in place when the banners at the top change. */
const firstOfPage = { minIndexForVisible: 1 };

const Page = observer(function Page({ restaurant, goBack }: PageProps) {
  const root = useStore();
  const model = usePageModel();
  const isWaiting = Boolean(root.joinWaitlist?.joinWaitlistModel.waitListId);
  const order = () => orderToGo(root, restaurant);
  const isOrderTogoDisabled = !takesToGo(restaurant);
  const { restaurantDescription } = restaurant;
  const phone = !model.restOpensinFuture && restaurant.unFormattedPhoneNumber;
  return (
    <Box bg="mobileBg" flex={1}>
      <PageHeader goBack={goBack} restaurant={restaurant} />
      <ScrollView
        flex={1}
        maintainVisibleContentPosition={firstOfPage}
        showsVerticalScrollIndicator={false}
      >
        <ImageMapperCarousel data={model.targeters} />
        <MapSection />
        <RestaurantInfo restaurantInfo={restaurant} shareRestInfo={shareRestInfo} />
        <HolidayMessage />
        <CurrentStatus />
        <Waitlist
          hideWaitlistSection={model.hideWaitlistSection && !isWaiting}
          isInBar={model.isReservingInBar && !isOrderTogoDisabled}
        />
        <BrandBgImage fileName="rd-timings-bg-mobile">
          <RestaurantTimings restaurantInfo={restaurant} />
        </BrandBgImage>
        <Gap />
        <Amenities />
        <Gap />
        <ActionButtions onPress={order} orderTogoDisabled={isOrderTogoDisabled} />
        <Gap />
        {restaurantDescription ? (
          <BrandBgImage fileName="rd-about-bg-mobile">
            <RestaurantAboutSection description={restaurantDescription} />
          </BrandBgImage>
        ) : null}
        {hasText("text.restdetails.polite.notice.title") && (
          <Box bg="restDetailsBg">
            <PoliteNotice
              desc={t("text.restdetails.polite.notice.description", "")}
              title={t("text.restdetails.polite.notice.title")}
            />
          </Box>
        )}
      </ScrollView>
      {isOrderTogoDisabled ? (
        phone && <CallBar phone={phone} />
      ) : (
        <StickyBtn onPress={order} orderTogoDisabled={isOrderTogoDisabled} />
      )}
    </Box>
  );
});

const Gap = () => <Box bg="restDetailsBg" height="8px" />;
