import { type BottomTabBarProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { observer } from "mobx-react-lite";
import { createContext, type ReactNode, use } from "react";
import { useStore } from "vornix/core/use-store";
import { brandTabs } from "../screens/frame/brand-tabs";
import { TabBar } from "../screens/frame/tabs/tab-bar";
import type { Navigator } from "./open-route";
import type { RoutesOf } from "./routes";
import { screens } from "./screens";
import { useStartUpSignIn } from "./use-start-up-sign-in";

const Tabs = createBottomTabNavigator<RoutesOf<"AppStack">>();

const drawTabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

const ChosenTab = createContext<string | null>(null);

/** Unmounts a tab's screen while another tab is open. */
function RemountOnVisit({ tab, children }: { tab: string; children: ReactNode }) {
  return use(ChosenTab) === tab ? children : null;
}

const remountOnVisit = {
  options: { freezeOnBlur: false },
  layout: ({ children, route }: { children: ReactNode; route: { name: string } }) => (
    <RemountOnVisit tab={route.name}>{children}</RemountOnVisit>
  ),
};

export const BottomTabNavigator = observer(function BottomTabNavigator({
  navigation,
}: {
  navigation: Navigator;
}) {
  const { containReservations } = brandTabs(useStore());
  useStartUpSignIn(navigation);
  return (
    <Tabs.Navigator
      backBehavior="none"
      layout={({ state, children }) => (
        <ChosenTab value={state.routes[state.index].name}>{children}</ChosenTab>
      )}
      screenOptions={{ freezeOnBlur: true, headerShown: false }}
      tabBar={drawTabBar}
    >
      <Tabs.Screen component={screens.Home} name="Home" {...remountOnVisit} />
      <Tabs.Screen component={screens.MenuStack} name="MenuStack" />
      {containReservations ? (
        <Tabs.Screen
          component={screens.ReservationsWithTopTabs}
          name="ReservationsWithTopTabs"
          {...remountOnVisit}
        />
      ) : (
        <Tabs.Screen component={screens.Location} name="Location" />
      )}
      <Tabs.Screen component={screens.More} name="More" />
    </Tabs.Navigator>
  );
});
