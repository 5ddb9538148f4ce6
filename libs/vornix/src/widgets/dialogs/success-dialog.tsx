import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import type { Messages } from "vornix/core/messages/messages";
import { useStore } from "vornix/core/use-store";
import type { User } from "vornix/core/user/user";
import { Text } from "vornix/ui/elements/text";
import { type DismissReason, Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalFooter, ModalHeader } from "vornix/ui/overlay/modal-parts";
import { useToken } from "vornix/ui/style/use-token";
import { DialogButtons } from "./dialog-buttons";
import { DialogCloseIcon } from "./dialog-close-icon";
import { DialogLines } from "./dialog-lines";
import { DialogueCodeLine } from "./dialogue-code-line";

function reportDialog({ analyticsModel, sessionDetails }: User, messages: Messages) {
  const { i18ResourceString, normalHtml, params } = messages.dialogOptions ?? {};
  analyticsModel.dispatchPopupAppearedEvent(
    messages.title,
    messages.subTitles?.[0] ?? "",
    sessionDetails?.restaurantDetails?.restaurantNumber,
    messages.additionalMessages,
    i18ResourceString,
    normalHtml,
    params,
  );
}

/** Shows the successes that stores report through `appMessages`. */
export const SuccessDialog = observer(function SuccessDialog() {
  const { appMessages, user } = useStore();
  const { dialogOptions, title, subTitles, additionalMessages, showSuccessDialog } = appMessages;
  const radius = useToken<number>(
    "components.Box.variants",
    "appMessagesSuccessDialogBorderRadius",
  );

  useEffect(() => {
    if (showSuccessDialog) reportDialog(user, appMessages);
  }, [showSuccessDialog, user, appMessages]);

  function close() {
    appMessages.showSuccessDialog = false;
  }
  function dismiss(reason: DismissReason) {
    if (reason !== "backdrop" || !dialogOptions?.undismissible) close();
  }
  return (
    <Modal isOpen={showSuccessDialog} layer="dialog" onClose={dismiss}>
      <ModalContent bg="modalLightBg" rounded={radius}>
        <ModalHeader>
          <Text color="themeTextColor" textAlign="center" variant="successDialogTitleText">
            {title}
          </Text>
        </ModalHeader>
        <DialogCloseIcon
          dialog="success dialog"
          iconName="close-icon-black"
          onPress={() => {
            dialogOptions?.closeIconOnClick?.();
            if (!dialogOptions?.undismissible) close();
          }}
        />
        <ModalBody>
          <DialogLines lines={subTitles} textVariant="successDialogDescText" />
          <DialogLines lines={additionalMessages} mt={2} />
        </ModalBody>
        <ModalFooter>
          <DialogButtons
            close={close}
            dialog="success dialog"
            options={dialogOptions}
            plainButton={{ rounded: radius }}
          />
          <DialogueCodeLine code={appMessages.dialogueCode} />
        </ModalFooter>
      </ModalContent>
    </Modal>
  );
});
