import { observer } from "mobx-react-lite";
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
      error={network.networkFailed}
      onErrorShown={hideSplash}
      onRetry={() => network.flush()}
      show={false}
    />
  );
});
