import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { WEB_LOCATION_SEARCH_THREE_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useToken } from "vornix/ui/style/use-token";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

const { NEARBY, FAVORITES, RECENT } = WEB_LOCATION_SEARCH_THREE_TAB_NAMES;

interface TabHeaderButtonProps {
  title: string;
  trackedAs: string;
  isActive?: boolean;
  onPress: () => void;
}

export function TabHeaderButton({
  title,
  trackedAs,
  isActive = false,
  onPress,
}: TabHeaderButtonProps) {
  return (
    <TrackComp dataLinkInfo={trackedAs}>
      <Pressable
        alignItems="center"
        aria-selected={isActive}
        bg={isActive ? "locationSearchActive3Tab" : "transparent"}
        flex={1}
        justifyContent="center"
        minHeight="44px"
        onPress={onPress}
        px={2}
        radiusValue={20}
        role="tab"
        variant="borderRadiusValue"
      >
        <Text
          color={
            isActive ? "locationSearchActive3TabTextColor" : "locationSearchInActive3TabTextColor"
          }
          fontSize="sm"
          textAlign="center"
        >
          {title}
        </Text>
      </Pressable>
    </TrackComp>
  );
}

/** The tabs for nearby, favourite and recent restaurants. */
export const LocationSearchThreeTabs = observer(function LocationSearchThreeTabs() {
  const { common, user } = useStore();
  const menuList = useMenuList();
  const { orderSettingsModel: settings } = menuList;
  const topBorder = useToken<number>("components.Box.variants", "tabLocationsTopWidth", 0);
  const { locationSearchTab: current } = settings;
  return (
    <HStack
      bg="locationSearch3Tabs"
      borderColor="role.line"
      borderTopWidth={{ base: topBorder, md: 0 }}
      mb={2}
      mx={4}
      radiusValue={20}
      role="tablist"
      variant="borderRadiusValue"
    >
      <TabHeaderButton
        isActive={current === NEARBY}
        onPress={() => {
          settings.setLocationSearchTab(NEARBY);
          menuList.showSearchThisArea = false;
        }}
        title={t("text.locationsearch.nearby_locations_tab.title", "Nearby")}
        trackedAs="nearby tab"
      />
      {!common.isLoginDisabled && (
        <TabHeaderButton
          isActive={current === FAVORITES}
          onPress={() => {
            settings.setLocationSearchTab(FAVORITES);
            if (user.isLoggedIn && !common.mapModel.showInteractiveMap)
              common.mapModel.switchToInteractiveMap();
          }}
          title={t("text.locationsearch.favorites_locations_tab.title", "Favorites")}
          trackedAs="favorites tab"
        />
      )}
      <TabHeaderButton
        isActive={current === RECENT}
        onPress={() => settings.setLocationSearchTab(RECENT)}
        title={t("text.locationsearch.recent_locations_tab.title", "Recent")}
        trackedAs="recent tab"
      />
    </HStack>
  );
});
