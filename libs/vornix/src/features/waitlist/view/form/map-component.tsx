import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { addressLines } from "vornix/features/restaurants/search/card/restaurant-address";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { Map as StaticMap } from "vornix/widgets/media/map";
import { useMapSettings } from "vornix/widgets/media/use-map-settings";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useWaitlist } from "../../use-waitlist";
import { directionsProps } from "../directions";

interface MapComponentProps {
  /** Links the name and the address to a map. The site always does. */
  linksToMap?: boolean;
  hideChangeLocation?: boolean;
}

/** The restaurant's map, name and address. */
export const MapComponent = observer(function MapComponent(props: MapComponentProps) {
  const { hideChangeLocation } = props;
  const isPhoneApp = useIsPhoneApp();
  const linksToMap = props.linksToMap || !isPhoneApp;
  const { platformUtil } = useStore();
  const { address, restaurantName, restaurantDetail } = useWaitlist().joinWaitlistModel;
  const lines = restaurantDetail ? addressLines(restaurantDetail) : [];
  const place = (
    <>
      <Text variant="joinWaitlist_StaticMap_RestName">{restaurantName}</Text>
      <Text mb={0} variant="joinWaitlist_StaticMap_RestAddress">
        {lines.join("\n")}
      </Text>
    </>
  );
  return (
    <Box
      bg="role.card"
      borderColor="role.line"
      borderWidth={1}
      mx={4}
      overflow="hidden"
      radiusValue={8}
      variant="borderRadiusValue"
    >
      <Place />
      <HStack alignItems="flex-start" p={3} space={2}>
        <BrandIcon height={20} iconName="jw-map-pin" width={16} />
        {linksToMap ? (
          <TrackComp dataLinkInfo="direction rdp cta">
            <Pressable
              _pressed={{ opacity: 0.6 }}
              flex={1}
              {...directionsProps(platformUtil, restaurantName, address)}
            >
              {place}
            </Pressable>
          </TrackComp>
        ) : (
          <Box flex={1}>{place}</Box>
        )}
        {hideChangeLocation ? null : <ChangeLocation />}
      </HStack>
    </Box>
  );
});

const Place = observer(function Place() {
  const isPhoneApp = useIsPhoneApp();
  const isNarrow = useIsNarrow();
  const height = isNarrow || isPhoneApp ? 101 : 147;
  const { latitude, longitude } = useWaitlist().joinWaitlistModel.address?.coordinates ?? {};
  return (
    <Box bg="role.section" height={`${height}px`}>
      <StaticMap
        {...useMapSettings()}
        borderRadius={0}
        fromMobile={isPhoneApp}
        height={height}
        latitude={latitude}
        longitude={longitude}
        width={isNarrow ? 640 : 1280}
        zoom={13.5}
      />
    </Box>
  );
});

/** The button for choosing another restaurant. */
export function ChangeLocation() {
  const { user, menuList, platformUtil } = useStore();
  function choose() {
    user.analyticsModel.dispatchUserChangeLocationEvent();
    if (menuList) menuList.menuListModel.showRestStatusFlag = true;
    platformUtil.navigateToRoute("/LocationChangeOverlay");
  }
  return (
    <TrackComp dataLinkInfo="change location cta">
      <Pressable _pressed={{ opacity: 0.6 }} onPress={choose} role="button" {...extraTouchArea(14)}>
        <Text variant="joinWaitlist_StaticMap_ChangeLocation_Web">
          {t("text.joinwaitlist.map.changelocation", "Change Location")}
        </Text>
      </Pressable>
    </TrackComp>
  );
}
