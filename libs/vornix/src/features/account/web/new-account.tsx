/*
 * Shows a full-size confirmation dialog over the account's page while the profile model's flag for
 * a newly created account is set, next to an `AccountPicker` in its mode for new accounts. Nothing
 * here sets or clears the flag: the component observes the model and follows it.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalContent } from "vornix/ui/overlay/modal-parts";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { MinimalHeader } from "vornix/widgets/headers/web/minimal-header";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { CreateAccountConfirmation } from "../new-account/create-account-confirmation";
import { AccountBackground } from "./account-background";
import { AccountPicker } from "./account-picker";

/**
 * Absolute positioning takes the background out of the layout, so it gets no room of its own
 * beside the confirmation.
 */
const filling = { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 } as const;

/** Welcomes a guest with a new account, in a dialog over the page. */
export const NewAccount = observer(function NewAccount() {
  const { userProfileModel: model } = useStore().user;
  // With an inset of 34, the margin below becomes `-16 - 34`, so `-50px`.
  const { bottom } = useInsets();
  const isNarrow = useIsNarrow();
  return (
    <>
      <Modal isOpen={model.showPreferredLocationSelectionAfterCreateAccount} size="full">
        <ModalContent
          accessibilityLabel={t("text.createAccount.confirmation_text", "All Set!")}
          flex={1}
          // Extends the dialog to the window's edges.
          mb={`${-16 - bottom}px`}
          mt="-16px"
          rounded={0}
        >
          <MinimalHeader isUsedOnModal />
          <CreateAccountConfirmation
            background={isNarrow ? null : <AccountBackground {...filling} />}
          />
        </ModalContent>
      </Modal>
      <AccountPicker isForNewAccount />
    </>
  );
});
