import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { NetworkActivity } from "./network-activity";

interface NetworkHandlers {
  /** Must send the held requests again. */
  onNetworkRetry: PressableProps["onPress"];
  onNetworkCancel?: () => void;
  /** Called when the retry screen appears. */
  onNetworkFailureShown?: () => void;
}

/** Shows that the app is busy or that the network has failed, and blocks the screen beneath. */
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
