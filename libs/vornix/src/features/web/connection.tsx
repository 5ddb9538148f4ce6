import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { NetworkActivity } from "vornix/widgets/dialogs/network-activity";

interface ConnectionProps {
  /** What the page shows meanwhile can be used. It is so while its stores load. */
  isStarting?: boolean;
}

/** Tells that the page is working, and lets the guest try again when the connection was lost. */
export const Connection = observer(function Connection(props: ConnectionProps) {
  const { initInProgress, refreshInProgress, network } = useStore();
  const { isStarting = initInProgress } = props;
  const isWorking = initInProgress || refreshInProgress || network.isBusy;
  return (
    <NetworkActivity
      error={network.isRetryNeeded}
      onCancel={() => network.cancel()}
      onRetry={() => network.flush()}
      show={isWorking && !isStarting}
    />
  );
});
