import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { LogBox } from "react-native";
import { device } from "./platform/current-phone";
import { receivePushMessages } from "./platform/push/push-messages";
import { ServicesGuard } from "./platform/start/services-guard";
import { AppError } from "./screens/start/app-error";
import { AppProviders } from "./screens/start/app-providers";
import { AppStateReporter } from "./screens/start/app-state-reporter";
import { AppWrapper, loadScreens } from "./screens/start/app-wrapper";
import { links, root } from "./screens/start/current-app";
import { followArrival } from "./screens/start/follow-arrival";
import { loadAssets } from "./screens/start/load-assets";
import { NoNetwork } from "./screens/start/no-network";
import { OfflineCover } from "./screens/start/offline-cover";
import { SecurityAlertScreen } from "./screens/start/security-alert-screen";
import { hideSplash } from "./screens/start/splash";
import { keepSplash } from "./screens/start/splash-view";
import { type Look, startServices } from "./screens/start/start-services";
import { Startup } from "./screens/start/startup";
import { usePhoneEvents } from "./screens/start/use-phone-events";

LogBox.ignoreAllLogs();
keepSplash();

const guard = new ServicesGuard(device.pinnedRequests);
const appState = new AppStateReporter(guard, root, links);
const startup = new Startup(root, { loadAssets, loadScreens, hideSplash });

/** Starts the services and stores if they aren't running yet. */
async function wake() {
  await startServices(guard);
  if (startup.isLoading) await startup.runStartup();
}

async function beginEarly() {
  if (guard.state === "fine") await startup.beginEarly();
}

// A geofence event or a push message may have launched the app, so subscribe at once.
device.geoFence.onEvent((arrival) => followArrival(arrival, root, wake));
void receivePushMessages(device, root, (open) =>
  // Until the stores have loaded, messages go straight to the root store. Later ones wait until the
  // screens are mounted.
  startup.isLoading ? open() : links.open(open),
);

/** The root component. Starts the services before it renders anything. */
export function MobileApp() {
  const [look, setLook] = useState<Look>();
  const start = useCallback(() => startServices(guard, beginEarly).then(setLook), []);
  useEffect(() => void start(), [start]);
  usePhoneEvents(guard, appState);

  if (!look) return null;
  return (
    <AppProviders look={look}>
      {look.failure ? <AppError error={look.failure} onResetError={start} /> : <FirstView />}
    </AppProviders>
  );
}

const FirstView = observer(function FirstView() {
  const isOffline = guard.state === "offline";
  const [hasBegun, setBegun] = useState(!isOffline);
  if (!isOffline && !hasBegun) setBegun(true);
  if (guard.state === "unsafe") return <SecurityAlertScreen />;
  if (!hasBegun) return <NoNetwork />;
  return (
    <>
      <AppWrapper startup={startup} />
      {isOffline && <OfflineCover appState={appState} />}
    </>
  );
});
