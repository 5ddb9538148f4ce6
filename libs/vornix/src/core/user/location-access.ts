import { runInAction } from "mobx";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LocationServiceStatus } from "vornix/foundation/location-service-status";
import { PlatformType } from "vornix/foundation/platform-type";
import { storageKeys } from "../persistence/storage-keys";
import type { LocationPermissionState, PlatformUtil, Position } from "../platform-util";
import { attempt } from "./attempt";
import type { User } from "./user";

const dismissKey = storageKeys.DISMISS_LOCATION_PERMISSIONS_PROMPT;

const permission = (granted: boolean): LocationPermissionState => ({
  scope: null,
  accuracy: null,
  granted,
  expires: null,
  canAskAgain: false,
  status: null,
});

/** Updates the location permissions and the position. May ask for them. A known position stays. */
export async function readLocationAccess(user: User) {
  const { platformUtil } = user.rootStore;
  const { success, deniedPermissions } = await platformUtil.canShowNativeLocationPrompt();
  await platformUtil.saveInLocalStorage(
    storageKeys.LOCATION_PROMPT_PERMISSION_FOR_NATIVE_POPUP_GRANTED,
    String(success),
  );
  if (!success) {
    runInAction(() => {
      user.foreGroundLocationPermissions = deniedPermissions;
      user.backGroundLocationPermissions = deniedPermissions;
    });
    return;
  }
  const [foreground, position] = await readForegroundAccess(platformUtil);
  const background = await attempt(
    "read the background access",
    platformUtil.getBackgroundLocationPermissions(),
  );
  runInAction(() => {
    user.foreGroundLocationPermissions = foreground;
    user.backGroundLocationPermissions = background ?? null;
    user.currentUserLocation ??= position;
  });
}

/** Reads the permission and the position. If the system's prompt shows, the position is null. */
export async function readForegroundAccess(
  platform: PlatformUtil,
): Promise<[LocationPermissionState, Position | null]> {
  const foreground = await platform.getForegroundLocationPermissions();
  const isUndecided = foreground.status === "undetermined";
  if (!isUndecided && !foreground.granted) return [foreground, null];
  const position = await attempt("read the position", platform.getCurrentGeoCoords(false));
  if (isUndecided) return [await platform.getForegroundLocationPermissions(), null];
  return [foreground, position ?? null];
}

/** Reads the position, and may ask for access to it. The phone app keeps a known one. */
export async function locateGuest(
  user: User,
  highAccuracy?: boolean,
  timeout?: number,
  maxAge?: number,
) {
  const { platformUtil } = user.rootStore;
  const isApp = platformUtil.PLATFORM_TYPE === PlatformType.APP;
  if (isApp && user.currentUserLocation) return;

  const before = await platformUtil.getForegroundLocationPermissions();
  const position = await platformUtil.getCurrentGeoCoords(highAccuracy, timeout, maxAge);
  if (!position) {
    // This may be a timeout, not a refusal.
    const now = await platformUtil.getForegroundLocationPermissions();
    user.foreGroundLocationPermissions = now.granted ? now : permission(false);
    return;
  }
  if (!user.foreGroundLocationPermissions && !before.granted) {
    platformUtil.dispatchEvent("AnalyticsEvent", "locationEnabled", {});
  }
  runInAction(() => {
    user.foreGroundLocationPermissions = permission(true);
    user.currentUserLocation = position;
  });
}

/** Requests access to the location in the background, if the system allows a request. */
export async function askForBackgroundAccess(user: User, title?: string, message?: string) {
  const { platformUtil } = user.rootStore;
  const current = await platformUtil.getBackgroundLocationPermissions();
  const mayAsk = current.granted || current.canAskAgain || current.status === "undetermined";
  user.backGroundLocationPermissions = mayAsk
    ? await platformUtil.requestBackgroundLocationPermission(title, message)
    : current;
}

export function locationServiceStatus({
  foreGroundLocationPermissions: foreground,
  backGroundLocationPermissions: background,
}: User) {
  if (foreground?.granted) {
    return background?.granted
      ? LocationServiceStatus.ALWAYS
      : LocationServiceStatus.WHILE_USING_THE_APP;
  }
  const mayAsk = foreground?.canAskAgain || background?.canAskAgain;
  return mayAsk ? LocationServiceStatus.ASK_NEXT_TIME : LocationServiceStatus.NEVER;
}

/** Shows the app's location prompt unless the guest has allowed access or dismissed the prompt. */
export async function decideLocationPrompt(user: User) {
  const { platformUtil } = user.rootStore;
  if (user.foregroundLocationPermissionGranted) {
    await platformUtil.removeFromLocalStorage(dismissKey);
    await platformUtil.removeFromSessionStorage(dismissKey);
    user._promptForLocationPermissions = false;
    return;
  }
  const forNow = await platformUtil.getFromSessionStorage(dismissKey);
  const forGood = await platformUtil.getFromLocalStorage(dismissKey);
  user._promptForLocationPermissions = forNow !== "true" && forGood !== "true";
}

export async function dismissLocationPrompt(user: User, forGood: boolean) {
  const { platformUtil } = user.rootStore;
  await ignoreFailure(
    forGood
      ? platformUtil.saveInLocalStorage(dismissKey, "true")
      : platformUtil.saveInSessionStorage(dismissKey, "true"),
  );
  user._promptForLocationPermissions = false;
}
