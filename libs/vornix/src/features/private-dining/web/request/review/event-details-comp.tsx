/*
 * Summarizes the event: the restaurant with its address, directions and phone number, then the
 * date, the time and the party size. All of it is read from the private dining store, so the parts
 * follow its changes without props. `Place` draws the restaurant, and `Fact` draws one titled
 * value. On the confirmation, the guest's special requests are added below.
 */
import { observer } from "mobx-react-lite";
import { zipDeterminer } from "vornix/foundation/location";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { partySize } from "../../store/request-body";
import { usePrivateDining } from "../../use-private-dining";
import { mapLink } from "./map-link";
import { PhoneLink } from "./phone-link";
import { SpecialInstructionsDetails } from "./special-instructions-details";

export const EventDetailsComp = observer(function EventDetailsComp(props: {
  /**
   * Set when the summary is part of the confirmation. Otherwise the special requests are left out,
   * even if the guest has entered some.
   */
  fromConfirmation?: boolean;
}) {
  // Kept whole, because `partySize` takes the store and not just its model.
  const store = usePrivateDining();
  const { privateDiningModel: model } = store;
  return (
    <VStack space={4} variant="pd_reviewDetails_container">
      <Place />
      <Divider bg="role.line" />
      <HStack justifyContent="space-between" space={3}>
        <Fact
          title={t("label.private_dining.review_details.date", "Date")}
          value={model.formattedSelectedDineInDate}
        />
        <Fact
          title={t("label.private_dining.review_details.time", "Time")}
          value={model.selectedDineInTime}
        />
        <Fact
          title={t("label.private_dining.review_details.partySize", "Party Size")}
          value={`${partySize(store)} Guests`}
        />
      </HStack>
      {props.fromConfirmation && model.specialRequests ? (
        <>
          <Divider bg="role.line" />
          <SpecialInstructionsDetails />
        </>
      ) : null}
    </VStack>
  );
});

/**
 * An observer of its own that takes no props, so a change of restaurant renders it again by
 * itself.
 */
const Place = observer(function Place() {
  const { selectedRestDetails: restaurant } = usePrivateDining().privateDiningModel;
  // The empty object keeps the destructuring below from throwing while no restaurant or address is
  // set.
  const address = restaurant?.contactDetail?.address ?? {};
  const { street1, street2, city, stateCode } = address;
  // The second street line comes last, after the city. Empty lines are filtered out before
  // joining: "12 Main St", "Orlando", "FL" and "32801" without a second street give the two lines
  // "12 Main St" and "Orlando, FL 32801".
  const lines = [street1, `${city}, ${stateCode} ${zipDeterminer(address) ?? ""}`, street2];
  return (
    <Box>
      <HStack alignItems="center" justifyContent="space-between" mb={2} space={3}>
        <Text aria-level={2} role="heading" variant="pd_reviewDetails_title">
          {t("label.private_dining.review_details.eventLocation", "Event Location")}
        </Text>
        <Pressable
          alignItems="center"
          direction="row"
          gap={1}
          href={mapLink(restaurant)}
          hrefAttrs={{ target: "_blank" }}
          {...extraTouchArea(12)}
        >
          <BrandIcon alt="" height={16} iconName="oc-map-locator" width={16} />
          <Text variant="pd_review_details_diresctions_text">
            {t("label.private_dining.review_details.directions", "DIRECTIONS")}
          </Text>
        </Pressable>
      </HStack>
      <Text variant="pd_reveiwDetails_restName">{restaurant?.restaurantName}</Text>
      <Text variant="pd_reviewDetails_restAddress">{lines.filter(Boolean).join("\n")}</Text>
      <PhoneLink variant="pd_reviewDetails_restPhoneNum" />
    </Box>
  );
});

/**
 * Shrinks when needed, so that three of these fit side by side on a narrow screen and long values
 * wrap.
 */
const Fact = ({ title, value }: { title: string; value: string }) => (
  <VStack flexShrink={1} space={1}>
    <Text variant="pd_reviewDetails_eventInfoTitle">{title}</Text>
    <Text variant="pd_reviewDetails_eventInfoData">{value}</Text>
  </VStack>
);
