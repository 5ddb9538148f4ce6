import { useStore } from "vornix/core/use-store";
import { NetworkBusyIndicator } from "vornix/widgets/dialogs/network-busy-indicator";

/** Tells that the page is working, and lets the guest try again when the connection was lost. */
export function Connection() {
  const { network } = useStore();
  return (
    <NetworkBusyIndicator
      onNetworkCancel={() => network.cancel()}
      onNetworkRetry={() => network.flush()}
    />
  );
}
