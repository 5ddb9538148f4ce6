import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent, ModalFooter, ModalHeader } from "vornix/ui/overlay/modal-parts";
import { TwoButtons } from "vornix/widgets/dialogs/two-buttons";

interface ExitMPayFlowDialogueProps {
  isOpen: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asks whether to pay the check now. */
export const ExitMPayFlowDialogue = (props: ExitMPayFlowDialogueProps) => (
  <Modal
    backdropColor="errorModalBackgroundColor"
    isOpen={props.isOpen}
    onClose={(reason) => reason === "back" && props.onCancel()}
  >
    <ModalContent bg="modalLightBg" maxWidth="540px">
      <ModalHeader bg="modalDarkBg">
        <Text textAlign="center" variant="successDialogTitleText">
          {t("text.mp.exit_mp_flow_dialogue_title", "Would you like to pay your bill now?")}
        </Text>
      </ModalHeader>
      <ModalBody>
        <Text color="role.body" fontSize={16} lineHeight={22} textAlign="center">
          {t(
            "text.mp.exit_mp_flow_dialogue_body_text",
            "CONTINUE to pay your bill now or CANCEL to return to the home page.",
          )}
        </Text>
      </ModalBody>
      <ModalFooter>
        <TwoButtons
          cancelText={t("label.mp.button_label_exit_mp_dialogue_cancel", "CANCEL")}
          confirmText={t("label.mp.button_label_exit_mp_dialogue_continue", "CONTINUE")}
          onCancel={props.onCancel}
          onConfirm={props.onConfirm}
        />
      </ModalFooter>
    </ModalContent>
  </Modal>
);
