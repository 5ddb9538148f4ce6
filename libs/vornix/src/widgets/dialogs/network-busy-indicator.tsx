import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { NetworkActivity } from "./network-activity";

interface NetworkHandlers {
  /** Sends the held requests again. */
  onNetworkRetry: PressableProps["onPress"];
  onNetworkCancel?: () => void;
  /** Tells when the retry view appears, which may be before the app has taken its splash screen away. */
  onNetworkFailureShown?: () => void;
}

/**
 * Tells the guest that the app is working, or that the network has failed, and keeps everything
 * beneath from being used meanwhile.
 */
export const NetworkBusyIndicator = observer(function NetworkBusyIndicator(props: NetworkHandlers) {
  const { initInProgress, refreshInProgress, network } = useStore();
  return (
    <NetworkActivity
      error={network.isRetryNeeded}
      onCancel={props.onNetworkCancel}
      onErrorShown={props.onNetworkFailureShown}
      onRetry={props.onNetworkRetry}
      show={initInProgress || refreshInProgress || network.isBusy}
    />
  );
});
