/*
 * Shows which restaurant the reservation is for, with a link to its page and a button to change
 * it. The card reads the restaurant from the reservation model and picks one of three contents:
 * the place, a skeleton while the list of locations loads, or a question when there is neither.
 * Each content takes the free width, which keeps the change button at the end of the row.
 */
import { observer } from "mobx-react-lite";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { restaurantPath } from "vornix/features/restaurants/restaurant-path";
import { PageLink } from "vornix/features/restaurants/search/card/page-link";
import { showPage } from "vornix/features/restaurants/search/choose-restaurant";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Line } from "vornix/widgets/skeletons/line";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useReservation } from "../../use-reservation";
import { ChangeButton } from "./change-button";

/** The card of the form's restaurant. */
export const LocationDetails = observer(function LocationDetails() {
  const { isEditReservation, reservationModel: model } = useReservation();
  // A known restaurant wins over the loading state, so reloading the list doesn't replace the card
  // with a skeleton. When a reservation is edited, the change button is left out and the
  // restaurant can't be switched from here.
  const { restDetails: restaurant, isLocationsListLoading } = model;
  return (
    <HStack
      alignItems="flex-start"
      bg="role.card"
      borderColor="reservationBorderColor"
      borderWidth={1}
      justifyContent="flex-end"
      mx={4}
      p={4}
      radiusValue={8}
      space={3}
      variant="borderRadiusValue"
    >
      {restaurant ? <Place restaurant={restaurant} /> : null}
      {restaurant ? null : isLocationsListLoading ? <PlaceSkeleton /> : <NoPlace />}
      {isEditReservation ? null : <ChangeButton />}
    </HStack>
  );
});

function Place({ restaurant }: { restaurant: RestaurantRecord }) {
  const root = useStore();
  // The fallback keeps the destructuring from throwing when the restaurant has no contact details
  // or address.
  const { street1, street2, city, stateCode, zipCode } = restaurant.contactDetail?.address ?? {};
  // Only the first five characters of the zip code are shown, so "78701-1234" becomes "78701".
  // String() also allows a code that is a number. A missing street line is dropped before joining,
  // which avoids a stray space.
  return (
    <>
      <Box pt={0.5}>
        <BrandIcon alt="" height={20} iconName="location" width={20} />
      </Box>
      <PageLink
        _pressed={{ opacity: 0.6 }}
        flex={1}
        onPress={() => showPage(root, restaurant)}
        path={restaurantPath(restaurant)}
        role="link"
      >
        <Text variant="reservationLocationCardHeader">{restaurant.restaurantName}</Text>
        <Text variant="reservationLocationCardAddress">
          {[street1, street2].filter(Boolean).join(" ")}
        </Text>
        <Text variant="reservationLocationCardAddress">
          {`${city}, ${stateCode} ${String(zipCode ?? "").slice(0, 5)}`}
        </Text>
      </PageLink>
    </>
  );
}

const NoPlace = () => (
  <Text flex={1} variant="reservationLocationCardHeader">
    {t("text.reservations.no_restaurant", "Which restaurant?")}
  </Text>
);

/**
 * The label and accessible make the three lines one element for screen readers, announced as
 * "Loading".
 */
const PlaceSkeleton = () => (
  <VStack accessibilityLabel="Loading" accessible flex={1} space={3}>
    <Line width="55%" />
    <Line width="75%" />
    <Line width="60%" />
  </VStack>
);
