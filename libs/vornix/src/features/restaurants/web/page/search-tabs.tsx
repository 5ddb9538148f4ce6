import { WEB_LOCATION_SEARCH_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useToken } from "vornix/ui/style/use-token";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

const { NEARBY, MY_LOCATIONS } = WEB_LOCATION_SEARCH_TAB_NAMES;

type SearchTab = typeof NEARBY | typeof MY_LOCATIONS;

interface SearchTabsProps {
  chosen: number;
  /** Called with the pressed tab. Without this callback, the tabs are disabled. */
  choose?: (tab: SearchTab) => void;
}

/** The tabs for all restaurants and for the guest's own. */
export function SearchTabs({ chosen, choose }: SearchTabsProps) {
  const topBorder = useToken<number>("components.Box.variants", "tabLocationsTopWidth", 0);
  const tabs = [
    {
      tab: NEARBY,
      title: t("text.locationsearch.find_locations_tab.title", "Nearby Locations"),
      trackedAs: "nearby locations tab | location search",
    },
    {
      tab: MY_LOCATIONS,
      title: t("text.locationsearch.my_locations_tab.title", "My Locations"),
      trackedAs: "my locations tab | location search",
    },
  ];
  return (
    <HStack
      bg="locationSearchTabBgColor"
      borderBottomWidth={1}
      borderColor="locationSearchTabDivider"
      borderTopWidth={{ base: topBorder, md: 0 }}
      role="tablist"
    >
      {tabs.map(({ tab, title, trackedAs }) => {
        const active = chosen === tab;
        return (
          <TrackComp key={tab} dataLinkInfo={trackedAs}>
            <Pressable
              alignItems="center"
              aria-selected={active}
              flex={{ base: 1, md: 0 }}
              justifyContent="flex-end"
              minHeight="48px"
              minWidth={{ md: "220px" }}
              disabled={!choose}
              onPress={() => choose?.(tab)}
              role="tab"
            >
              <Text
                color={active ? "locationSearchActiveTab" : "themeGrey"}
                fontSize="sm"
                fontWeight={500}
                pb={3}
                textTransform="uppercase"
              >
                {title}
              </Text>
              <Box active={active} variant="locationSearchActiveTab" width="100%" />
            </Pressable>
          </TrackComp>
        );
      })}
    </HStack>
  );
}
