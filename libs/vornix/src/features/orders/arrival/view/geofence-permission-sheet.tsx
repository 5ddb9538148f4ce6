import { observer } from "mobx-react-lite";
import { useEffect, useLayoutEffect, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { ConfirmationAccessContent } from "./confirmation-access-content";

/** The sheet's default texts. Each name is part of its text's key. */
const texts = {
  notification: "Please enable push notifications to make curbside check-in easier.",
  location:
    "To make curbside check-in easier, please update your location settings to always or allow all the time.",
  notification_and_location:
    "To make curbside check-in easier, please update your location settings to always or allow all the time and enable push notifications.",
};

function wordsFor(hasPush: boolean, hasBackground: boolean) {
  const missing = hasPush
    ? "location"
    : hasBackground
      ? "notification"
      : "notification_and_location";
  const key = `text.oc_geofence_${missing}_permission_popup`;
  return {
    title: t(`${key}_title`, "APP PERMISSIONS"),
    bodyText: t(`${key}_body`, texts[missing]),
  };
}

/** True if only background location is missing, and the system's own dialog can ask for it. */
const isAskable = ({ user }: Root) =>
  !user.backgroundLocationPermissionGranted &&
  user.pushNotificationPermissionGranted &&
  user.foregroundLocationPermissionGranted &&
  Boolean(user.backGroundLocationPermissions?.canAskAgain);

/**
 * Asks for the permissions that the geofence needs. `showLocationPermissionPopup` opens this sheet.
 */
export const GeofencePermissionSheet = observer(function GeofencePermissionSheet() {
  const root = useStore();
  const { platformUtil, user } = root;
  const hasPush = user.pushNotificationPermissionGranted;
  const hasBackground = user.backgroundLocationPermissionGranted;
  const hasAll = hasPush && hasBackground && user.foregroundLocationPermissionGranted;
  const canAsk = isAskable(root);
  const isOpen = root.showLocationPermissionPopup && !hasAll;

  const lowerFlag = () => {
    root.showLocationPermissionPopup = false;
  };
  const allow = () => {
    lowerFlag();
    if (canAsk) inBackground(user.requestBackgroundLocationPermissions());
    else platformUtil.redirectToURL("settings");
  };

  // On iOS, the system's own dialog replaces this sheet the first time, if it can ask.
  const [hasAsked, setHasAsked] = useState(false);
  const asksAtOnce = isOpen && canAsk && !hasAsked && platformUtil.platformDetails().os === "iOS";
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once
  useLayoutEffect(() => {
    if (!asksAtOnce) return;
    setHasAsked(true);
    allow();
  }, [asksAtOnce]);

  useEffect(() => {
    if (isOpen) return;
    const number = user.sessionDetails?.restaurantDetails?.restaurantNumber;
    const { pushNotificationPermissionGranted: isPushed, analyticsModel } = user;
    analyticsModel.dispatchPermissionsForGeoDetect(
      isPushed,
      user.getLocationServiceStatus(),
      number,
    );
  }, [isOpen, user]);

  return (
    <ActionSheetWrapper
      isOpen={isOpen && !asksAtOnce}
      onClose={lowerFlag}
      renderContent={
        <ConfirmationAccessContent
          {...wordsFor(hasPush, hasBackground)}
          allowButtonLabel={canAsk ? "ALLOW" : "SETTINGS"}
          imageName="location-access-modal-icon"
          onAllow={allow}
          onReject={lowerFlag}
          rejectButtonLabel={canAsk ? "DON'T ALLOW" : "CANCEL"}
        />
      }
    />
  );
});
