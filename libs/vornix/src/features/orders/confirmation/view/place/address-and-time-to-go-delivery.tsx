/*
 * Shows when a to-go delivery should arrive, where it goes and which restaurant it comes from. The
 * addresses come in separate parts, any of which may be missing, and are joined into single lines
 * without stray commas. If the order has a tracking URL, PartnersTracking adds a link to it below
 * the estimated time.
 */
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { OrderConfirmationModel } from "../../order-confirmation-model";
import { Fact, FactValue } from "../fact";
import { PhoneLink } from "../phone-link";
import { FactsCard } from "./facts-card";
import { MapLink } from "./map-link";

interface AddressAndTimeToGoDeliveryProps
  extends Pick<OrderConfirmationModel, "togoDeliveryDetails"> {
  /**
   * Passed separately because it isn't part of `togoDeliveryDetails`. It is shown as given.
   */
  timeEstimate?: string | null;
}

/** Joins the parts and skips missing ones, for example "Orlando, FL 32801, USA". */
const joined = (parts: unknown[], separator = ", ") => parts.filter(Boolean).join(separator);

/** A to-go delivery's estimated arrival, its address and its restaurant. */
export function AddressAndTimeToGoDelivery(props: AddressAndTimeToGoDeliveryProps) {
  // The guest's address may be missing, hence the `guest?.` below. `restaurantAddress` is read
  // without such a check and must be present.
  const { shippingAddress: guest, restaurantAddress } = props.togoDeliveryDetails;
  // Without an address, the empty object makes all four parts undefined. They are skipped when
  // joined, so the line becomes an empty string and nothing throws.
  const { street1, city, stateCode, zipCode } = restaurantAddress.address ?? {};
  // Joined first with a space, so that state and postal code count as one part of the line. "FL"
  // and "32801" give "FL 32801". If both are missing, the result is an empty string, which the
  // outer join skips: "Orlando, USA" and not "Orlando, , USA".
  const state = joined([guest?.stateName, guest?.postalCode], " ");
  // The tracking link shares a VStack with the estimated time, so FactsCard sees them as one fact.
  // As a child of its own, PartnersTracking would get a cell, and a divider in narrow windows,
  // even when it renders null, because FactsCard can't see what a component renders.
  return (
    <FactsCard>
      <VStack space={4}>
        <Fact
          iconName="order-confirmation-card-clock"
          title={t("label.togo.delivery_date_time", "Delivery Estimated Arrival")}
          titleVariant="confirmationDeliveryDateTimeTitle"
        >
          <FactValue variant="confirmationDeliveryTimeEstimate">{props.timeEstimate}</FactValue>
        </Fact>
        <PartnersTracking address={guest?.extDeliveryTrackingUrl} />
      </VStack>
      <Fact
        iconName="order-confirmation-card-location"
        title={t("label.delivery_address")}
        titleVariant="confirmationDeliveryAddressTitle"
      >
        <FactValue variant="confirmationPickupRestName">{guest?.address1}</FactValue>
        <Text variant="confirmationPickupRestAddress">
          {joined([guest?.city, state, guest?.country])}
        </Text>
        {guest?.address2 ? (
          <Text variant="confirmationPickupRestAddress">{guest.address2}</Text>
        ) : null}
      </Fact>
      <Fact
        iconName="order-confirmation-place"
        title={t("label.delivery_restaurant")}
        titleVariant="confirmationDeliveryAddressTitle"
      >
        <FactValue variant="confirmationPickupRestName">
          {restaurantAddress.restaurantName}
        </FactValue>
        <MapLink address={restaurantAddress.address} name={restaurantAddress.restaurantName}>
          <Text variant="confirmationPickupRestAddress">
            {joined([street1, city, joined([stateCode, zipCode], " ")])}
          </Text>
        </MapLink>
        <PhoneLink
          phoneNumber={restaurantAddress.phoneNumber}
          variant="confirmationRestPhoneNumber"
        />
      </Fact>
    </FactsCard>
  );
}

/** A link to the courier's tracking page. */
function PartnersTracking({ address }: { address?: string }) {
  const { platformUtil } = useStore();
  // Without a URL the heading is left out along with the link. The hook has to stay above this
  // return.
  if (!address) return null;
  return (
    <VStack pl={9} space={1}>
      <Text mb={0} variant="confirmationDeliveryDateTimeTitle">
        Delivery Tracking Link
      </Text>
      <TrackComp dataLinkInfo="click here to track your order">
        <Pressable
          accessibilityRole="link"
          alignSelf="flex-start"
          onPress={() => platformUtil.openLink(address)}
          {...extraTouchArea(9)}
        >
          <Text mb={0} variant="confirmationDeliveryTrackingLink">
            {t("label.togo.delivery_tracking_link", "Click Here to Track your Order")}
          </Text>
        </Pressable>
      </TrackComp>
    </VStack>
  );
}
