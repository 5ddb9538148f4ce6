/*
 * Shows a modal with the question whether to drop the request. Its visibility is a flag in the
 * model, which the footer's button sets. NO only clears the flag, while YES clears it and goes to
 * the private dining home.
 */
import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";
import { usePrivateDining } from "../../use-private-dining";

/** Asks for confirmation after a press on "CANCEL". */
export const PrivateDiningCancel = observer(function PrivateDiningCancel(props: {
  /**
   * Comes from the footer's submit lock, so leaving shares one lock with the button that continues
   * or submits.
   */
  once: (step: () => void) => void;
}) {
  const store = usePrivateDining();
  const { privateDiningModel: model } = store;
  const question = t(
    "title.private_dining_cancel.message",
    "Are you sure you want to cancel your private dining request?",
  );
  // Also the modal's own `onClose`, so dismissing it counts as NO.
  const close = () => model.setShowCancelPrivateDiningMessage(false);
  // Closes first, because the flag lives in the model and would otherwise still be set after the
  // guest has left this page.
  const leave = () => {
    close();
    store.goToPDHome();
  };
  return (
    <Modal isOpen={model.showCancelPrivateDiningMessage} onClose={close}>
      <ModalContent accessibilityLabel={question} variant="pd_cancelModal">
        <Text variant="pd_cancelModalMessage">{question}</Text>
        <HStack mt={6} space={4} width="100%">
          <Pressable flex={1} onPress={close} variant="privateDiningModalCancelCTA">
            <Text variant="pd_cancelModalCancelCTAText">NO</Text>
          </Pressable>
          <Pressable
            flex={1}
            onPress={() => props.once(leave)}
            variant="privateDiningModalConfirmCTA"
          >
            <Text variant="pd_cancelModalCancelConfirmText">YES</Text>
          </Pressable>
        </HStack>
      </ModalContent>
    </Modal>
  );
});
