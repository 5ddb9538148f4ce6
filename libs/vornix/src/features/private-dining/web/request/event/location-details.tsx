import { observer } from "mobx-react-lite";
import { zipDeterminer } from "vornix/foundation/location";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { Line } from "vornix/widgets/skeletons/line";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { usePrivateDining } from "../../use-private-dining";
import { PhoneLink } from "../review/phone-link";

/** The event's restaurant, with a button to change it. */
export const LocationDetails = observer(function LocationDetails() {
  const { privateDiningModel: model, restaurantNumber } = usePrivateDining();
  const { selectedRestDetails: restaurant } = model;
  const isNarrow = useIsNarrow();
  const address = restaurant?.contactDetail?.address ?? {};
  const { street1, street2, city, stateCode } = address;
  if (!restaurant && restaurantNumber) return <PlaceSkeleton />;
  return (
    <HStack alignItems="flex-start" space={3}>
      <Box pt={0.5}>
        <BrandIcon alt="" height={20} iconName="location" width={20} />
      </Box>
      <VStack flex={1} space={1}>
        <HStack alignItems="flex-start" justifyContent="space-between" space={3}>
          <Text flexShrink={1} variant="pd_request_eventDetails_locationTitle">
            {restaurant?.restaurantName ?? "No Location Selected"}
          </Text>
          {isNarrow ? <ChangeButton /> : null}
        </HStack>
        {restaurant ? (
          <Text variant="pd_request_eventDetails_locationAddress">
            {[
              [street1, street2].filter(Boolean).join(",\n"),
              `${city}, ${stateCode} ${zipDeterminer(address) ?? ""}`,
            ].join("\n")}
          </Text>
        ) : null}
        <HStack alignItems="center" space={3}>
          <PhoneLink variant="pd_request_eventDetails_locationPhoneNum" />
          {isNarrow ? null : (
            <>
              {restaurant ? <Box bg="role.line" height="16px" width="1px" /> : null}
              <ChangeButton />
            </>
          )}
        </HStack>
      </VStack>
    </HStack>
  );
});

const PlaceSkeleton = () => (
  <HStack alignItems="flex-start" minH="88px" pl={8} space={3}>
    <VStack accessibilityLabel="Loading" accessible flex={1} space={3}>
      <Line width="55%" />
      <Line width="75%" />
      <Line width="60%" />
    </VStack>
    <ChangeButton />
  </HStack>
);

function ChangeButton() {
  const { privateDiningModel: model } = usePrivateDining();
  return (
    <TrackComp dataLinkInfo="change location">
      <Pressable
        _pressed={{ opacity: 0.6 }}
        onPress={() => {
          model.isChangeLocationModalOpen = true;
        }}
        {...extraTouchArea(12)}
      >
        <Text variant="pd_request_eventDetails_locationChange">CHANGE</Text>
      </Pressable>
    </TrackComp>
  );
}
