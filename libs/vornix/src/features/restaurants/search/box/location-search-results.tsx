import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { PlaceSuggestions } from "vornix/api/services/location-service";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { getLocationString } from "vornix/foundation/location";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import type { LocationSearchEntry } from "../../order-settings/place-search";
import { searchEntry } from "../find-restaurants";
import { resultsId } from "./results-id";

type Feature = PlaceSuggestions["features"][number];

export interface LocationSearchResultsProps {
  /** Called when the guest presses a row of the list. */
  removeInputFocus?: () => void;
  /** Searches around the guest. Without this callback, the list has suggestions only. */
  onSearchCurrentLocation?: () => void;
}

function useOffersOwnPlace() {
  const { user } = useStore();
  const isNarrow = useIsNarrow();
  return useIsPhoneApp() || (isNarrow && user.foregroundLocationPermissionGranted);
}

function Row({ children, onPress }: { children: ReactNode; onPress?: () => void }) {
  return (
    <Pressable
      bg="role.card"
      borderColor="background.200"
      borderTopWidth={1}
      disabled={!onPress}
      justifyContent="center"
      minHeight="48px"
      onPress={onPress}
      px={5}
      py={2}
      _pressed={{ bg: "background.100" }}
    >
      {children}
    </Pressable>
  );
}

/** The list below the search field, with earlier searches and suggestions. */
export const LocationSearchResults = observer(function LocationSearchResults(
  props: LocationSearchResultsProps,
) {
  const root = useStore();
  const settings = useMenuList().orderSettingsModel;
  const { addressSuggestions: response, locationSearchString: text } = settings;
  // Suggestions may still arrive when the field is empty again.
  const features = text && response && "features" in response ? response.features : [];
  const choose = (entry: LocationSearchEntry) => {
    searchEntry(root, entry);
    props.removeInputFocus?.();
  };
  const isWhole = Boolean(props.onSearchCurrentLocation);
  const showsEarlier = isWhole && !features.length && text.length < 3;
  const offersOwnPlace = useOffersOwnPlace();
  return (
    <ScrollView
      bg="role.card"
      bounces={false}
      flex={1}
      id={resultsId}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {isWhole && offersOwnPlace && <SearchCurrentLocation {...props} />}
      {showsEarlier &&
        settings.savedLocationSearchEntries.map((entry) => (
          <Row key={entry.label} onPress={() => choose(entry)}>
            <Text variant="savedLocationSearchEntryText">{entry.label}</Text>
          </Row>
        ))}
      {features.map((feature) => (
        <Suggestion key={feature.place_name} choose={choose} feature={feature} />
      ))}
      {response && !features.length && text.length > 2 && (
        <Row>
          <Text color="themeGrey">
            {settings.isFromLocationSearchPage
              ? t("text.locationsearch.searchresults.noresultfound", "No result(s) found")
              : "No Result Found"}
          </Text>
        </Row>
      )}
    </ScrollView>
  );
});

/** The row that searches around the guest. */
export function SearchCurrentLocation(props: LocationSearchResultsProps) {
  const { onSearchCurrentLocation, removeInputFocus } = props;
  return (
    <TrackComp dataLinkInfo="search current location | location search">
      <Pressable
        alignItems="center"
        flexDirection="row"
        gap="12px"
        minHeight="52px"
        onPress={() => {
          onSearchCurrentLocation?.();
          removeInputFocus?.();
        }}
        px={5}
      >
        <BrandIcon alt="" height={20} iconName="map-location-arrow-without-bg" width={20} />
        <Text variant="locationSearch_search_current_location_text">
          {t("label.locationsearch.search_current_location", "Search Current Location")}
        </Text>
      </Pressable>
    </TrackComp>
  );
}

interface SuggestionProps {
  feature: Feature;
  choose: (entry: LocationSearchEntry) => void;
}

const Suggestion = observer(function Suggestion({ feature, choose }: SuggestionProps) {
  const { isFromLocationSearchPage } = useMenuList().orderSettingsModel;
  const { text = "", place_name, geometry } = feature;
  const name = getLocationString(feature);
  const [title, rest] = isFromLocationSearchPage
    ? [name.split(",")[0], place_name.replace(/^[^,]*,?/, "")]
    : [name, place_name.replace(`${text},`, "")];
  const [long, lat] = geometry.coordinates;
  return (
    <Row onPress={() => choose({ searchString: name, label: text || name, lat, long })}>
      <Text color="searchResultsName" noOfLines={1}>
        {title}
      </Text>
      <Text color="themeGrey" fontSize={12} mt={0.5} noOfLines={1}>
        {rest.trim()}
      </Text>
    </Row>
  );
});
