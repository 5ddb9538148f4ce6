import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { type ComponentType, use, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { OverlayHostContext } from "vornix/ui/overlay/overlay-context";
import { AppError } from "./app-error";
import { AppLoading } from "./app-loading";
import { RetryPanel } from "./busy-indicator";
import { loadPageStores } from "./current-app";
import { OnBoardingScreen } from "./on-boarding-screen";
import { isSplashShown } from "./splash";
import type { Startup } from "./startup";

let AppContainer: ComponentType;

/** Loads the code of the screens and of their stores. */
export async function loadScreens() {
  const [container] = await Promise.all([import("./app-container"), loadPageStores()]);
  ({ AppContainer } = container);
}

/** Renders the app once its stores have loaded. */
export const AppWrapper = observer(function AppWrapper({ startup }: { startup: Startup }) {
  const root = useStore();
  const { platformUtil } = root;
  const [isStarted, setStarted] = useState(false);

  useEffect(() => {
    startup.begin();
    void ignoreFailure(reportLocationPermission(platformUtil));
    setStarted(true);
  }, [startup, platformUtil]);

  useCloseOnReload();

  const isLoaded = isStarted && !startup.isLoading && !root.reloadInProgress;
  const error = startup.error ?? root.reloadFailure;
  if (error) return <AppError error={error} onResetError={() => void startup.startAgain()} />;
  if (startup.isFreshInstall)
    return <OnBoardingScreen onContinue={() => startup.finishIntroduction()} />;
  if (!isLoaded) {
    return isSplashShown() ? <RetryPanel /> : <AppLoading showSplash={root.reloadInProgress} />;
  }
  return <AppContainer />;
});

/**
 * Closes the overlays when the app reloads: their content would still read the stores, which a
 * reload clears.
 */
function useCloseOnReload() {
  const root = useStore();
  const overlays = use(OverlayHostContext)?.stack;
  useEffect(
    () =>
      reaction(
        () => root.reloadInProgress,
        (isReloading) => isReloading && overlays?.clear(),
      ),
    [root, overlays],
  );
}

async function reportLocationPermission(platform: ReturnType<typeof useStore>["platformUtil"]) {
  const { status } = await platform.getForegroundLocationPermissions();
  const data = { LocationService: status };
  platform.dispatchEvent("AnalyticsEvent", "locationPermissionSystemLevel", data);
}
