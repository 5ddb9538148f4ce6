import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { NetworkActivity } from "vornix/widgets/dialogs/network-activity";
import { NetworkBusyIndicator } from "vornix/widgets/dialogs/network-busy-indicator";
import { hideSplash } from "./splash";

/** Shows that the app is busy, and offers a retry after a network failure. */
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

/** Offers a retry after a network failure, but doesn't show that the app is busy. */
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

/** The first loads count as finished once the network has been idle for this long (ms). */
const pause = 1_000;

/**
 * The busy indicator of the app's screens. Until their first loads have finished, it shows only for
 * what the guest has asked for.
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
