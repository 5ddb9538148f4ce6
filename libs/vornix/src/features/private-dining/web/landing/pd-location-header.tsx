import { observer } from "mobx-react-lite";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, Stack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { invisible } from "vornix/widgets/layout/invisible";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { usePrivateDining } from "../use-private-dining";

/** The chosen restaurant, with a link to change it. */
export const PDLocationHeader = observer(function PDLocationHeader() {
  const { privateDiningModel: model } = usePrivateDining();
  const { restaurantName, restaurantNumber } = model.selectedRestDetails ?? {};
  const change = async () => {
    await model.showSelctedStateByDefault(restaurantNumber);
    model.isChangeLocationModalOpen = true;
  };
  return <LocationLine change={change} name={restaurantNumber ? restaurantName : undefined} />;
});

interface LocationLineProps {
  /** Undefined while no restaurant is chosen. */
  name?: string;
  /**
   * Opens the choice of a restaurant. Without this callback, the link is invisible but keeps its
   * space.
   */
  change?: () => void;
}

export function LocationLine({ name, change }: LocationLineProps) {
  const iconSize = { base: 20, lg: 32 };
  return (
    <HStack
      alignItems="center"
      bg={{ base: "pdLandingLocationInfoMobileBg", md: "pdLandingMenuTabBg" }}
      flexShrink={0}
      px={{ base: 5, md: 0 }}
      py={{ base: 3, md: 0 }}
      space={3}
    >
      <BrandIcon alt="" height={iconSize} iconName="location" width={iconSize} />
      <Stack
        alignItems={{ base: "center", lg: "flex-start" }}
        direction={{ base: "row", lg: "column" }}
        flexGrow={{ base: 1, md: 0 }}
        flexShrink={1}
        justifyContent="space-between"
        space={{ base: 3, lg: 0 }}
      >
        <Text flexShrink={1} variant="pd_landing_locationHeaderName">
          {name ?? "No Location Selected"}
        </Text>
        <TrackComp className="trackContent" dataLinkInfo="change-location">
          <Pressable
            onPress={change}
            style={change ? undefined : invisible}
            {...extraTouchArea(12)}
          >
            <Text variant="pd_landing_locationHeaderChangeLoc">
              {name ? "Change Location" : "Select Location"}
            </Text>
          </Pressable>
        </TrackComp>
      </Stack>
    </HStack>
  );
}
