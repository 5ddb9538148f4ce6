import { observer } from "mobx-react-lite";
import { useMemo, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";
import { SuccessConfirmationModal } from "vornix/widgets/dialogs/success-confirmation-modal";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { editedField } from "./edited-fields";
import { saveChange } from "./save-change";

/** The dialogs that ask the guest to confirm a change to the account, and report its success. */
export const EditFieldsDialogs = () => (
  <>
    <EditFieldsConfirmationModal />
    <EditFieldsSuccessModal />
  </>
);

const useVariant = (kind: string, name: string) =>
  useToken<StyleRecord>(`components.${kind}.variants`, name);

/** Without padding, so that the header's colour reaches the edges. */
const usePanel = (name: string) => ({ ...useVariant("ModalContent", name), p: 0 });

function useEditedField() {
  const { activeInputField } = useStore().user.userProfileModel;
  return activeInputField === null ? null : editedField(activeInputField);
}

/** Asks the guest to confirm the change. The confirm button sends it. */
export const EditFieldsConfirmationModal = observer(function EditFieldsConfirmationModal() {
  const { network, user } = useStore();
  const { userProfileModel: model } = user;
  const field = useEditedField();
  const { isSaving, confirm } = useConfirm();
  const isBusy = isSaving || network.isBusy;
  return (
    <ConfirmationModal
      bodyText={field?.question}
      cancelCTAProps={{
        bg: "transparent",
        ...useVariant("Pressable", "myAccount_editFieldsConfirmationModalCancelCTAPressable"),
      }}
      contentStyles={usePanel("editFieldsConfirmationModal")}
      ctaTextStyles={useVariant("Text", "myAccount_button_editConfirmation_text")}
      ctaWrapperStyles={useVariant("Pressable", "editFieldsConfirmationModalCTAPressable")}
      disableCancelCTA={isBusy}
      headerText={field?.title}
      headerTextStyles={useVariant("Text", "myAccount_editFieldsConfirmationModalHeaderText")}
      isOpen={model.modalProgress.isConfirming}
      onCancelCTA={() => {
        if (isSaving) return;
        model.setModalProgress({ isEditing: true, isConfirming: false, isCompleted: false });
      }}
      onConfirmCTA={() => void confirm()}
      showSpinner={isBusy}
    />
  );
});

function useConfirm() {
  const root = useStore();
  const [isSaving, setIsSaving] = useState(false);
  const confirm = useMemo(
    () =>
      oneAtATime(async () => {
        setIsSaving(true);
        await saveChange(root);
        setIsSaving(false);
      }),
    [root],
  );
  return { isSaving, confirm };
}

/** Shown after the change has been saved. */
export const EditFieldsSuccessModal = observer(function EditFieldsSuccessModal() {
  const { userProfileModel: model } = useStore().user;
  const field = useEditedField();
  return (
    <SuccessConfirmationModal
      bodyText={field?.doneText}
      bodyTextStyles={{
        alignSelf: "center",
        fontSize: 18,
        fontWeight: 300,
        maxWidth: "276px",
        textAlign: "center",
      }}
      confirmCTAText={field?.button ?? "GOT IT"}
      contentStyles={usePanel("editFieldsSuccessModal")}
      ctaTextStyles={{ fontSize: 16 }}
      ctaWrapperStyles={useVariant("Pressable", "editFieldsSuccessModalCTAPressable")}
      headerText={field?.doneTitle}
      isOpen={model.modalProgress.isCompleted}
      onConfirmCTA={() => model.resetModals()}
      renderIcon={<BrandIcon alt="" height={40} iconName="check-mark" width={40} />}
    />
  );
});
