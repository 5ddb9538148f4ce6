import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { BackHandler, Keyboard, Platform } from "react-native";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { HStack } from "vornix/ui/elements/stack";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { NewLocationsBanner } from "../empty/new-locations-banner";
import { findGuest } from "../find-restaurants";
import { LocationSearchResults } from "./location-search-results";
import { LocationSearchBar, ThreeTabsLocationSearchBar } from "./search-bars";

interface PlaceSearchProps {
  hasTabs?: boolean;
  /** The search results. */
  children: ReactNode;
}

/** The search field, whose suggestions cover the results. */
export const PlaceSearch = observer(function PlaceSearch({ hasTabs, children }: PlaceSearchProps) {
  const root = useStore();
  const isNarrow = useIsNarrow();
  const [isSearching, setIsSearching] = useState(false);
  useEffect(() => {
    if (!isSearching || Platform.OS !== "android") return;
    const listener = BackHandler.addEventListener("hardwareBackPress", () => {
      setIsSearching(false);
      return true;
    });
    return () => listener.remove();
  }, [isSearching]);

  function finish() {
    Keyboard.dismiss();
    setIsSearching(false);
  }
  const Bar = hasTabs ? ThreeTabsLocationSearchBar : LocationSearchBar;
  return (
    <Box flex={1}>
      <HStack alignItems="center" bg="searchBarBackground" px={4} py={2} space={2} zIndex={2}>
        <Box flex={1}>
          <Bar onFocus={() => setIsSearching(true)} removeInputFocus={finish} />
        </Box>
        {isSearching && (
          <Button onPress={finish} px={1} py={0} variant="ghost" _text={{ color: "secondary.300" }}>
            {t("label.locationsearch.cancel", "Cancel")}
          </Button>
        )}
      </HStack>
      {/* With tabs, tablets show the banner in `SearchBesideTabs`. */}
      {(isNarrow || !hasTabs) && <NewLocationsBanner />}
      <Box bg="role.card" flex={1}>
        {children}
        {isSearching && (
          <Box inset={0} position="absolute" zIndex={30}>
            <LocationSearchResults
              onSearchCurrentLocation={() => void findGuest(root)}
              removeInputFocus={finish}
            />
          </Box>
        )}
      </Box>
    </Box>
  );
});
