import {
  createNavigationContainerRef,
  NavigationContainer,
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
  type ParamListBase,
} from "@react-navigation/native";
import { autorun } from "mobx";
import { type ComponentType, useEffect, useState } from "react";
import { enableFreeze } from "react-native-screens";
import { useStore } from "vornix/core/use-store";
import { whenIdle } from "vornix/foundation/timing";
import { CarriedContexts } from "vornix/ui/overlay/carried-contexts";
import { AppUpdateManager } from "vornix/widgets/updates/app-update-manager";
import { AppNavigator } from "../../navigation/app-navigator";
import { readLink } from "../../navigation/links/read-link";
import { openRoute, outermostNavigator } from "../../navigation/open-route";
import { appUtil, device } from "../../platform/current-phone";
import { ScreensIndicator } from "./busy-indicator";
import { links } from "./current-app";
import { DataLayer } from "./data-layer";
import { ErrorBoundary } from "./error-boundary";
import { RouteReports } from "./route-reports";
import { useHiddenSplash } from "./use-hidden-splash";

enableFreeze(true);

const container = createNavigationContainerRef<ParamListBase>();
const navigator = outermostNavigator(container);
/** What screens hand on to the sheets that they open. */
const carriedContexts = [
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
] as unknown as React.Context<never>[];
const reports = new RouteReports(device, appUtil);

function followLink(link: string) {
  const screen = readLink(link);
  if (screen) openRoute(navigator, screen.name, screen.params);
}

/** The app itself: its screens, and what stands above all of them. */
export function AppContainer() {
  const root = useStore();
  const [isReady, setReady] = useState(false);

  const Notices = useLaterNotices();
  useHiddenSplash();

  useEffect(
    () =>
      autorun(() => {
        const { isLoggedIn, userProfile } = root.user;
        if (isLoggedIn && userProfile?.userId) {
          device.crashReporter.setUserId(String(userProfile.userId));
        }
        const { restaurantId } = root.menuList ?? {};
        if (restaurantId) device.crashReporter.setAttribute("restaurant_id", String(restaurantId));
      }),
    [root],
  );
  useEffect(() => {
    if (!isReady) return;
    const disconnect = links.connect(followLink);
    // What a store has asked for meanwhile opens above the link's screen: an order may have been found.
    appUtil.setNavigationProp(navigator);
    return () => {
      // Whom the phone doesn't recognise still wants to get where they were going.
      if (reports.current === "App.Biometric") links.leadAgain();
      disconnect();
    };
  }, [isReady]);

  function begin() {
    reports.begin(container.getCurrentRoute()?.name);
    root.timeSinceStartup = Math.round(performance.now());
    setReady(true);
  }

  return (
    <ErrorBoundary>
      <AppUpdateManager />
      <NavigationContainer
        documentTitle={{ enabled: false }}
        onReady={begin}
        onStateChange={() => reports.change(container.getCurrentRoute()?.name)}
        ref={container}
      >
        <CarriedContexts contexts={carriedContexts}>
          <DataLayer />
          <AppNavigator />
          <ScreensIndicator />
          {Notices && <Notices />}
        </CarriedContexts>
      </NavigationContainer>
    </ErrorBoundary>
  );
}

/** Their code can wait until the first screen stands. */
function useLaterNotices() {
  const [Notices, setNotices] = useState<ComponentType>();
  useEffect(
    () =>
      whenIdle(async () => {
        const module = await import("./notices");
        setNotices(() => module.Notices);
      }),
    [],
  );
  return Notices;
}
