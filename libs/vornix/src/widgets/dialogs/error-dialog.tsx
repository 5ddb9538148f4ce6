import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useStore } from "vornix/core/use-store";
import { type DismissReason, Modal } from "vornix/ui/overlay/modal";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { ErrorPanel } from "./error-panel";

interface ErrorDialogProps {
  /** The form for an order's date and time, which some errors show. */
  dateTimeForm?: ReactNode;
}

/** Shows the errors that stores report through `appMessages`. */
export const ErrorDialog = observer(function ErrorDialog({ dateTimeForm }: ErrorDialogProps) {
  const { appMessages } = useStore();
  const isApp = useIsPhoneApp();
  const { dialogOptions } = appMessages;

  function close() {
    appMessages.showErrorDialog = false;
  }
  function dismiss(reason: DismissReason) {
    const isHeld = dialogOptions?.undismissible && (isApp || reason === "backdrop");
    if (!isHeld) close();
  }
  return (
    <Modal
      backdropColor="errorModalBackgroundColor"
      isOpen={appMessages.showErrorDialog}
      layer="dialog"
      onClose={dismiss}
    >
      <ErrorPanel
        additionalMessages={appMessages.additionalMessages}
        close={close}
        dateTimeForm={dateTimeForm}
        dialogOptions={dialogOptions}
        dialogueCode={appMessages.dialogueCode}
        showDateTimeSelection={appMessages.showDateTimeSelection}
        showLeadTimeRadioSelection={appMessages.showLeadTimeRadioSelection}
        subTitles={appMessages.subTitles}
        title={appMessages.title}
      />
    </Modal>
  );
});
