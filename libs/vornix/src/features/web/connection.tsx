import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { NetworkActivity } from "vornix/widgets/dialogs/network-activity";

interface ConnectionProps {
  /**
   * Hides the spinner, because the page can already be used. Defaults to true while the stores
   * load.
   */
  isStarting?: boolean;
}

/** Shows a spinner while the page is busy, and the dialog with RETRY if the connection is lost. */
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
