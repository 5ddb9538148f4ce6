import { runInAction } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { OTAModel } from "vornix/core/common/ota-model";
import type { Root } from "vornix/core/root";
import { Stage } from "../../gallery/stage";
import { AppError } from "./app-error";
import { AppLoading } from "./app-loading";
import { AppUpdateAvailable } from "./app-update-available";
import { CriticalModeFallback } from "./critical-mode-fallback";
import { alert, DropDownAlert } from "./drop-down-alert";
import { NoNetwork } from "./no-network";
import { SecurityAlertScreen } from "./security-alert-screen";
import { UpdateDownload } from "./update-download";

/** Sets the app attributes that the servers send for iPhones. */
const announce = (ios: object) => (store: Root) =>
  runInAction(() => {
    store.common._appAttributes = { mobileApp: { ios }, configs: {} } as unknown as AppAttributes;
  });

export const Offline = () => (
  <Stage isScreen>
    <NoNetwork />
  </Stage>
);

export const SecurityAlert = () => (
  <Stage isScreen>
    <SecurityAlertScreen />
  </Stage>
);

export const CriticalMode = () => (
  <Stage
    isScreen
    prepare={announce({
      criticalMode: { isActive: true, message: "Our kitchens are taking a short break." },
    })}
  >
    <CriticalModeFallback />
  </Stage>
);

export const FailedStart = () => (
  <Stage isScreen>
    <AppError error={new Error("The settings could not be read")} onResetError={() => {}} />
  </Stage>
);

export const ForcedUpdate = () => (
  <Stage isScreen prepare={announce({ updateMessage: "This version is too old to order with." })}>
    <AppUpdateAvailable />
  </Stage>
);

const ota = Object.assign(new OTAModel(), {
  codePushProgress: { receivedBytes: 512, totalBytes: 2048 },
});

export const Downloading = () => (
  <Stage isScreen>
    <UpdateDownload isOpen model={ota} onRetry={() => {}} />
  </Stage>
);

export const Reloading = () => (
  <Stage isScreen>
    <AppLoading showSplash />
  </Stage>
);

export const ErrorAlert = () => (
  <Stage isScreen prepare={() => alert("You were signed out, please sign in again.")}>
    <DropDownAlert />
  </Stage>
);
