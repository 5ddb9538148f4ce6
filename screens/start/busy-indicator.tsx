import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { NetworkActivity } from "vornix/widgets/dialogs/network-activity";
import { NetworkBusyIndicator } from "vornix/widgets/dialogs/network-busy-indicator";
import { hideSplash } from "./splash";

/** Tells that the app is working, and lets the guest try again when the network has failed. */
export function BusyIndicator() {
  const { network } = useStore();
  return (
    <NetworkBusyIndicator
      onNetworkCancel={() => network.cancel()}
      onNetworkFailureShown={hideSplash}
      onNetworkRetry={() => network.flush()}
    />
  );
}

/** For a screen that stays in use while the app works: it gives way only to a failed network. */
export const RetryPanel = observer(function RetryPanel() {
  const { network } = useStore();
  return (
    <NetworkActivity
      error={network.isRetryNeeded}
      onErrorShown={hideSplash}
      onRetry={() => network.flush()}
      show={false}
    />
  );
});

/** The calls that the app makes by itself follow closely on each other. */
const pause = 1_000;

/**
 * For the app's screens. What these still load by themselves when they have come, such as the nearest
 * restaurant and its menu, holds nobody up: the veil is for what guests ask for.
 */
export const ScreensIndicator = observer(function ScreensIndicator() {
  const { isAwaited, isBusy } = useStore().network;
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    if (isBusy || isSettled) return;
    const timer = setTimeout(() => setSettled(true), pause);
    return () => clearTimeout(timer);
  }, [isBusy, isSettled]);
  return isSettled || isAwaited ? <BusyIndicator /> : <RetryPanel />;
});
