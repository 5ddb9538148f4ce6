import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";
import { MinimalHeader } from "vornix/widgets/headers/web/minimal-header";
import { CreateAccountConfirmation } from "../new-account/create-account-confirmation";
import { AccountPicker } from "./account-picker";

/** Welcomes a guest whose account is new, above the page. Its own buttons close it. */
export const NewAccount = observer(function NewAccount() {
  const { userProfileModel: model } = useStore().user;
  return (
    <>
      <Modal isOpen={model.showPreferredLocationSelectionAfterCreateAccount} size="full">
        <ModalContent
          accessibilityLabel={t("text.createAccount.confirmation_text", "All Set!")}
          flex={1}
          maxW={{ md: 720 }}
        >
          <MinimalHeader isUsedOnModal />
          <CreateAccountConfirmation />
        </ModalContent>
      </Modal>
      <AccountPicker isForNewAccount />
    </>
  );
});
