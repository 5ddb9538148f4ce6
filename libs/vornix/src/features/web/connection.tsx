import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { NetworkActivity } from "vornix/widgets/dialogs/network-activity";

interface ConnectionProps {
  /** Hides the spinner. Defaults to true while the stores load. */
  isStarting?: boolean;
}

/** Shows the page's spinner, and the dialog with RETRY. */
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
