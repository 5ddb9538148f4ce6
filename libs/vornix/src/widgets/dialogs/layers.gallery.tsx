/*
 * Puts a sheet, an error dialog and the busy indicator on one screen, so that their stacking can
 * be tried by hand. The sheet is opened by local state, while the other two react to the store:
 * "Fail" sends a message to `appMessages`, and "Work" turns `refreshInProgress` on for a second.
 * Both buttons sit inside the sheet, so the dialog and the indicator appear while it is open.
 */
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Stage } from "../../../../../gallery/stage";
import { ActionSheetViewHeader } from "../sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "../sheets/action-sheet-wrapper";
import { ErrorDialog } from "./error-dialog";
import { NetworkBusyIndicator } from "./network-busy-indicator";

const labels = { open: "Open the sheet", fail: "Fail", work: "Work for a second" };

function Layers() {
  const store = useStore();
  const [isOpen, setIsOpen] = useState(false);
  // Shown in the sheet, so that a press which got through a covering layer would be seen as a
  // higher count.
  const [presses, setPresses] = useState(0);

  // One second is longer than the 500 ms that `network-activity.tsx` waits before it fades its
  // spinner in.
  function work() {
    setPresses((before) => before + 1);
    store.refreshInProgress = true;
    setTimeout(() => {
      store.refreshInProgress = false;
    }, 1000);
  }
  return (
    <VStack p={4} space={4}>
      <Button onPress={() => setIsOpen(true)}>{labels.open}</Button>
      <ActionSheetWrapper
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        renderContent={
          <VStack p={4} space={4}>
            <Text>{`Worked ${presses} times`}</Text>
            <Button onPress={() => store.appMessages.showError("No Connection", "Try again.")}>
              {labels.fail}
            </Button>
            <Button onPress={work}>{labels.work}</Button>
          </VStack>
        }
        title={<ActionSheetViewHeader onClose={() => setIsOpen(false)} titleText="A sheet" />}
      />
      <NetworkBusyIndicator onNetworkRetry={() => {}} />
      <ErrorDialog />
    </VStack>
  );
}

/** A sheet, an error dialog and the busy indicator over one screen, to try them out together. */
export const Together = () => (
  <Stage isScreen>
    <Layers />
  </Stage>
);
