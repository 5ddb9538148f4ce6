import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useLayoutEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { KeyboardHidingArea } from "vornix/widgets/inputs/keyboard-hiding-area";
import { FormScrollView } from "vornix/widgets/scrollers/form-scroll-view";
import { ClosableHeader, type ClosableHeaderProps } from "../closable-header";
import { PasswordFooterText } from "../password-footer-text";
import { SaveButton } from "./save-button";

/** The header with the title shows only in the app. */
interface EditFormProps extends Omit<ClosableHeaderProps, "onClose"> {
  canSave: boolean;
  /** Replaces the save button's action, which by default asks the guest to confirm the change. */
  onSave?: () => void;
  children: ReactNode;
}

/** The frame of the forms that change the account. */
export const EditForm = observer(function EditForm(props: EditFormProps) {
  const { canSave, children, ...header } = props;
  const { userProfileModel: model } = useStore().user;
  const { once, goBack } = useSubmitLock();
  const confirm = useConfirmStep();
  useLayoutEffect(() => model.resetValues(), [model]);
  const isPhoneApp = useIsPhoneApp();
  const { isCompleted } = model.modalProgress;
  useEffect(() => {
    if (isPhoneApp && isCompleted) goBack();
  }, [isPhoneApp, isCompleted, goBack]);
  const close = () => {
    model.resetValues();
    goBack();
  };
  return (
    <Box bg={isPhoneApp ? "editProfileScreensBackgroundColor" : undefined} flex={1}>
      {isPhoneApp && (
        <>
          <ClosableHeader {...header} onClose={() => once(close)} />
          <Divider bg="themeSectionSeparator" />
        </>
      )}
      <FormScrollView
        contentContainerStyle={{ flexGrow: 1 }}
        footer={<SaveButton isDisabled={!canSave} onPress={() => once(props.onSave ?? confirm)} />}
        liftsFooter
      >
        <KeyboardHidingArea flex={1} pb={5} pt={8} px={5} space={8}>
          {children}
          {model.inputErrorMsg && (
            <Text accessibilityLiveRegion="polite" color="role.error" textAlign="center">
              {model.inputErrorMsg}
            </Text>
          )}
          <PasswordFooterText containerStyles={{ mt: "auto" }} />
        </KeyboardHidingArea>
      </FormScrollView>
    </Box>
  );
});

/** Returns a function that opens the dialog in which the guest confirms the change. */
export function useConfirmStep() {
  const { userProfileModel: model } = useStore().user;
  // The form stays open beneath the dialog. It is empty when it opens again.
  return () => model.setModalProgress({ isEditing: true, isConfirming: true, isCompleted: false });
}
