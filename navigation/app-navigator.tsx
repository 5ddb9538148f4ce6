import { DefaultTheme, type ParamListBase, ThemeProvider } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { Observer, observer } from "mobx-react-lite";
import { type ReactNode, useMemo } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { useStore } from "vornix/core/use-store";
import { useToken } from "vornix/ui/style/use-token";
import { brandTabs } from "../screens/frame/brand-tabs";
import { ScreenStatusBar } from "../screens/start/screen-status-bar";
import { BottomTabNavigator } from "./bottom-tabs";
import { usePageChanges } from "./page-changes";
import { reservationRoutes, rootRoutes, wineRoutes } from "./root-routes";
import { screens } from "./screens";
import { sourceScreenRouter } from "./source-screen-router";

const Stack = createNativeStackNavigator<ParamListBase>();

/** Screens without a background of their own show the brand's page colour. */
function usePageTheme() {
  const background = useToken("colors", "role.page") ?? DefaultTheme.colors.background;
  return useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }),
    [background],
  );
}

/**
 * Measures the safe area again for modal screens: on an iPhone they are sheets, which the status bar
 * doesn't cover.
 */
const modalLayout = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider>{children}</SafeAreaProvider>
);

/**
 * The root navigator: the tabs, and the screens above them. Renders only the update screen if this
 * version of the app is too old.
 */
export const AppNavigator = observer(function AppNavigator() {
  const { common } = useStore();
  const mustUpdate = common.otaModel?.isForcedUpdateFromVersionMismatch;
  return mustUpdate ? <screens.AppUpdateAvailable /> : <RootStack />;
});

const RootStack = observer(function RootStack() {
  const store = useStore();
  const { page, listeners } = usePageChanges();
  const routes = {
    ...rootRoutes,
    ...(brandTabs(store).containReservations ? null : reservationRoutes),
    ...(store.isWineLockerAvailable ? wineRoutes : null),
  };
  return (
    <ThemeProvider value={usePageTheme()}>
      <Observer>{() => <ScreenStatusBar screen={page.get()} />}</Observer>
      <Stack.Navigator
        screenListeners={listeners}
        screenOptions={{ gestureEnabled: false, headerShown: false }}
        UNSTABLE_router={sourceScreenRouter}
      >
        <Stack.Screen component={BottomTabNavigator as never} name="AppStack" />
        {Object.entries(routes).map(([name, options]) => (
          <Stack.Screen
            component={screens[name as keyof typeof screens]}
            key={name}
            layout={options.presentation === "modal" ? modalLayout : undefined}
            name={name}
            options={options}
          />
        ))}
      </Stack.Navigator>
    </ThemeProvider>
  );
});
