import { createMaterialTopTabNavigator } from "@react-navigation/material-top-tabs";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { RoutesOf } from "../../navigation/routes";
import { topTabFrame, topTabLine, useTopTabLook } from "../frame/top-tab-look";
import type { MenuStackProps } from "./menu-stack";
import { GuestFavorite, MenuListingTab, ReOrder } from "./menu-tabs";

const Tabs = createMaterialTopTabNavigator<RoutesOf<"MenuStack">>();

const barHeight = 44;

function useTabs() {
  const { enableMenuGridSmartRec } = useMenuList().menuListModel;
  const picks = t("label.smart_rec_tabname", "Guest picks");
  const accessible = (name: string, word: string) =>
    t(`accessibility.tab.menu_${name}_screen_tab_bar_name`, word);
  return [
    {
      name: "MenuListing" as const,
      label: "MENU",
      accessibilityLabel: accessible("listing", "menu"),
      component: MenuListingTab,
    },
    ...(enableMenuGridSmartRec
      ? [
          {
            name: "GuestFavorite" as const,
            label: picks.toUpperCase(),
            accessibilityLabel: picks,
            component: GuestFavorite,
          },
        ]
      : []),
    {
      name: "ReOrder" as const,
      label: "REORDER",
      accessibilityLabel: accessible("reorder", "reorder"),
      component: ReOrder,
    },
  ];
}

const Label = ({ focused, children }: { focused: boolean; children: string }) => (
  <Text
    color={focused ? "menuTopTabActiveTextColor" : "menuTopTabNotActiveTextColor"}
    fontSize={12}
    fontWeight={focused ? 500 : 400}
    noOfLines={1}
  >
    {children}
  </Text>
);

/** The tabs at the top of the menu. */
export const MenuTopTabs = observer(function MenuTopTabs({
  navigation,
}: Pick<MenuStackProps, "navigation">) {
  const { isDineinOrder } = useMenuList().menuListModel;
  const look = useTopTabLook("menuListingTopTabsColor", "menuListingTopTabActiveBorderColor");
  useTabReports(navigation);
  return (
    <Tabs.Navigator
      backBehavior="none"
      screenOptions={{
        ...look,
        lazy: true,
        tabBarItemStyle: { minHeight: barHeight, padding: 0 },
        tabBarLabel: Label,
        tabBarStyle: isDineinOrder
          ? { display: "none" }
          : { ...look.tabBarStyle, height: barHeight },
      }}
      style={topTabFrame}
    >
      {useTabs().map(({ name, label, accessibilityLabel, component }) => (
        <Tabs.Screen
          component={component}
          key={name}
          name={name}
          options={{ tabBarAccessibilityLabel: accessibilityLabel, title: label }}
        />
      ))}
    </Tabs.Navigator>
  );
});

interface State {
  index?: number;
  routes: readonly { name: string; state?: State }[];
}

/** Reports the menu's open tab to analytics when the navigation state changes. */
function useTabReports(navigation: MenuStackProps["navigation"]) {
  const { analyticsModel } = useStore().user;
  useEffect(
    () =>
      navigation.addListener("state", ({ data }) => {
        const { state } = data as { state: State };
        const menu = state.routes.find(({ name }) => name === "MenuStack")?.state;
        const tab = menu?.routes[menu.index ?? 0]?.name;
        if (tab) analyticsModel.dispatchTrackableEventForApp(`Menu|${tab}`);
      }),
    [navigation, analyticsModel],
  );
}

/** The tab bar alone, with `tab` as the open one. */
export const TopTabsSkeleton = observer(function TopTabsSkeleton({
  tab = "MenuListing",
}: {
  tab?: string;
}) {
  return (
    <HStack bg="menuListSkeletonHeaderBackground" height={`${barHeight}px`} shadow={1}>
      {useTabs().map(({ name, label }) => (
        <Box alignItems="center" flex={1} justifyContent="center" key={name}>
          <Label focused={name === tab}>{label}</Label>
          {name === tab && (
            <Box
              bg="menuListSkeletonTopTabActiveBottomBorderColor"
              bottom={0}
              left={0}
              position="absolute"
              right={0}
              style={topTabLine}
            />
          )}
        </Box>
      ))}
    </HStack>
  );
});
