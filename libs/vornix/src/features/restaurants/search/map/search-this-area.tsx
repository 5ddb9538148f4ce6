import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

/** The button that searches around the middle of the map. */
export const SearchThisArea = ({ onPress }: { onPress: () => void }) => (
  <TrackComp dataLinkInfo="map search this area cta">
    <Button
      accessibilityLabel="search this area"
      bg="searchThisAreaBg"
      borderRadius={22}
      minHeight="44px"
      onPress={onPress}
      px={5}
      py={0}
      shadow={3}
      _text={{ color: "searchThisAreaText", fontSize: 14 }}
    >
      {t("label.locationsearch.searchthisarea", "Search this area")}
    </Button>
  </TrackComp>
);
