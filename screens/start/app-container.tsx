import {
  createNavigationContainerRef,
  NavigationContainer,
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
  type ParamListBase,
} from "@react-navigation/native";
import { autorun } from "mobx";
import { observer } from "mobx-react-lite";
import { type ComponentType, type ReactNode, useEffect, useState } from "react";
import { enableFreeze } from "react-native-screens";
import type { Root } from "vornix/core/root";
import { PaymentContext } from "vornix/core/use-screen-payment";
import { whenIdle } from "vornix/foundation/timing";
import { CarriedContexts } from "vornix/ui/overlay/carried-contexts";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { AppUpdateManager } from "vornix/widgets/updates/app-update-manager";
import { AppNavigator } from "../../navigation/app-navigator";
import { readLink } from "../../navigation/links/read-link";
import { openDestination, outermostNavigator } from "../../navigation/open-route";
import { appUtil, device } from "../../platform/current-phone";
import { ScreensIndicator } from "./busy-indicator";
import { links, root } from "./current-app";
import { DataLayer } from "./data-layer";
import { ErrorBoundary } from "./error-boundary";
import { RouteReports } from "./route-reports";
import { useHiddenSplash } from "./use-hidden-splash";

enableFreeze(true);

const container = createNavigationContainerRef<ParamListBase>();
const navigator = outermostNavigator(container);
/** The contexts that overlays get from the screen that opens them. */
const carriedContexts = [
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
  PaymentContext,
] as unknown as React.Context<never>[];
const reports = new RouteReports(device, appUtil);
const linkMaxAge = 15 * 60 * 1000;

/** Does nothing until the code of the notices has loaded. */
let closeNotices = (_: Root) => {};

function followLink(link: string) {
  const screen = readLink(link);
  if (!screen) return;
  closeNotices(root);
  openDestination(navigator, screen);
}

/** The app's screens, and the notices and indicators above them. */
export function AppContainer() {
  const [isReady, setReady] = useState(false);

  const Notices = useLazyNotices();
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
    [],
  );
  useEffect(() => {
    if (!isReady) return;
    const { user } = root;
    const disconnect = links.connect(followLink);
    // Must follow `connect`, so that a route that a store has requested meanwhile opens above the
    // link's screen.
    appUtil.setNavigationProp(navigator);
    return () => {
      // Opens the link again when the screens next mount, if the biometric prompt covers it or the
      // app has forgotten the guest.
      if (reports.current === "App.Biometric") links.openAgain();
      else if (user.isForgotten) links.openAgain(Date.now() - linkMaxAge);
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
        <CarriedContexts contexts={carriedContexts} useIsInFront={useIsFocusedHook}>
          <OrderPayment>
            <DataLayer />
            <AppNavigator />
            <ScreensIndicator />
            {Notices && <Notices />}
          </OrderPayment>
        </CarriedContexts>
      </NavigationContainer>
    </ErrorBoundary>
  );
}

/** Provides the order's payment. Mobile Pay's screens replace it with their own. */
const OrderPayment = observer(function OrderPayment({ children }: { children: ReactNode }) {
  return <PaymentContext value={root.orderPayment}>{children}</PaymentContext>;
});

/** Loads the notices after the first render. */
function useLazyNotices() {
  const [Notices, setNotices] = useState<ComponentType>();
  useEffect(
    () =>
      whenIdle(async () => {
        const [{ Notices }, { closeStoreNotices }] = await Promise.all([
          import("./notices"),
          import("vornix/features/store-notices"),
        ]);
        closeNotices = closeStoreNotices;
        setNotices(() => Notices);
      }),
    [],
  );
  return Notices;
}
