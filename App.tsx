import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from "@react-navigation/native";
import { LinearGradient } from "expo-linear-gradient";
import { preventAutoHideAsync } from "expo-splash-screen";
import { configure } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { LogBox } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { enableFreeze } from "react-native-screens";
import { StoreProvider } from "vornix/core/use-store";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import type { GradientView } from "vornix/ui/style/gradient-fill";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { device } from "./platform/current-phone";
import { receivePushMessages } from "./platform/push/push-messages";
import { ServicesGuard } from "./platform/start/services-guard";
import { AppError } from "./screens/start/app-error";
import { AppWrapper, loadScreens } from "./screens/start/app-wrapper";
import { root } from "./screens/start/current-app";
import { FailureCatcher } from "./screens/start/error-boundary";
import { loadAssets } from "./screens/start/load-assets";
import { NoNetwork } from "./screens/start/no-network";
import { PhoneViews } from "./screens/start/phone-views";
import { SecurityAlertScreen } from "./screens/start/security-alert-screen";
import { type Look, startServices } from "./screens/start/start-services";
import { Startup } from "./screens/start/startup";
import { hideSplash } from "./screens/start/use-hidden-splash";
import { usePhoneEvents } from "./screens/start/use-phone-events";

configure({ enforceActions: "always" });
enableFreeze(true);
LogBox.ignoreAllLogs();
void preventAutoHideAsync().catch(() => {});

// An order's region or a push message may have woken the app, so they are listened to at once.
device.geoFence.onEvent(({ event, region }) => void root.onGeoFenceStateChange(event, region));
void receivePushMessages(device, root);

const guard = new ServicesGuard(device.pinnedRequests);
const startup = new Startup(root, { loadAssets, loadScreens, hideSplash });

const Gradient: GradientView = (props) => <LinearGradient {...props} />;
/** What screens hand to the sheets that they open. */
const carriedContexts = [
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
] as unknown as React.Context<never>[];

/** The app from the outside: it starts the services, and then draws what the guest can use. */
export function MobileApp() {
  const [look, setLook] = useState<Look>();
  const start = useCallback(() => startServices(guard).then(setLook), []);
  useEffect(() => void start(), [start]);
  usePhoneEvents(guard);
  // The splash screen stays until there is something to see.
  if (!look) return null;

  return (
    <StoreProvider store={root}>
      <SafeAreaProvider>
        <ThemeProvider
          faces={look.faces}
          gradientView={Gradient}
          platform={device.system.os}
          theme={look.theme}
        >
          <PhoneViews>
            <FailureCatcher recover={() => root.clearAll()}>
              <OverlayHost carriedContexts={carriedContexts}>
                {look.failure ? (
                  <AppError error={look.failure} onResetError={start} />
                ) : (
                  <FirstView />
                )}
              </OverlayHost>
            </FailureCatcher>
          </PhoneViews>
        </ThemeProvider>
      </SafeAreaProvider>
    </StoreProvider>
  );
}

const FirstView = observer(function FirstView() {
  if (guard.state === "offline") return <NoNetwork />;
  if (guard.state === "unsafe") return <SecurityAlertScreen />;
  return <AppWrapper startup={startup} />;
});
