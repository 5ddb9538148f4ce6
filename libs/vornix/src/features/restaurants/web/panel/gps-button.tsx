import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { IconButton } from "vornix/widgets/small/icon-button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { searchAroundGuest } from "../search/search-around-guest";

/** The button over the map that searches around the guest. Needs the location permission. */
export const GPSButton = observer(function GPSButton() {
  const root = useStore();
  if (!root.user.foregroundLocationPermissionGranted) return null;
  return (
    <TrackComp dataLinkInfo="gps button | icon click">
      <IconButton
        bg="white"
        borderColor="themeSectionSeparator"
        borderRadius={24}
        borderWidth={1}
        bottom={{ base: 7, md: 40 }}
        boxSize="48px"
        iconName="gps-icon"
        iconSize={24}
        label={t("label.locationsearch.search_current_location", "Search Current Location")}
        onPress={() => void searchAroundGuest(root)}
        position="absolute"
        right={7}
        zIndex={20}
      />
    </TrackComp>
  );
});
