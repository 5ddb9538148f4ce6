import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { VStack } from "vornix/ui/elements/stack";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { SaveButton } from "../edit/save-button";
import { newPasswordField, newPasswordRules } from "../password/password-rules";
import { PasswordValidation } from "../password/password-validation";
import { PasswordFooterText } from "../password-footer-text";
import { AuthPage } from "./auth-page";

interface ResetPasswordProps {
  /**
   * Both come from the link in the mail. They give access to the account, so keep them out of logs.
   */
  uid: string;
  fptoken: string;
}

/** The form for a new password. The link in the mail for a forgotten password opens it. */
export const ResetPassword = observer(function ResetPassword(props: ResetPasswordProps) {
  const { uid, fptoken } = props;
  const { platformUtil, user } = useStore();
  const { userProfileModel: model } = user;
  const confirmationError = model.errors.resetPasswordConfirmNewPassword;
  const { isBusy, once } = useSubmitLock();
  const [isShown, setIsShown] = useState(false);
  const [isConfirmationShown, setIsConfirmationShown] = useState(false);
  const [isConfirmationTouched, setIsConfirmationTouched] = useState(false);
  const [isStrong, setIsStrong] = useState(false);
  const [isConfirmationStrong, setIsConfirmationStrong] = useState(false);
  const [failure, setFailure] = useState("");
  // The next link may be for another account.
  useEffect(
    () => () => {
      model.resetPasswordNewPassword = "";
      model.resetPasswordConfirmNewPassword = "";
    },
    [model],
  );

  async function save() {
    const [refusal] = await handle(user.resetPassword(uid, fptoken));
    setFailure(refusal?.message ?? "");
    if (!refusal) platformUtil.navigateToRoute("/home");
  }
  const canSave = isStrong && isConfirmationStrong && !confirmationError && !isBusy;
  return (
    <AuthPage
      failure={failure}
      footer={<SaveButton isDisabled={!canSave} onPress={() => once(save)} />}
      title="Reset Password"
    >
      <VStack space={8}>
        <PasswordValidation
          {...newPasswordRules}
          {...newPasswordField}
          label="New Password"
          password={model.resetPasswordNewPassword}
          setIsPasswordValid={setIsStrong}
          setPassword={(password) => {
            model.resetPasswordNewPassword = password;
          }}
          showLeftIcon
          showPassword={isShown}
          toggleShowPassword={() => setIsShown(!isShown)}
        />
        <FormControl isInvalid={isConfirmationTouched && Boolean(confirmationError)}>
          <PasswordValidation
            {...newPasswordRules}
            {...newPasswordField}
            label="Confirm New Password"
            password={model.resetPasswordConfirmNewPassword}
            setIsPasswordValid={setIsConfirmationStrong}
            setPassword={(password) => {
              setIsConfirmationTouched(true);
              model.resetPasswordConfirmNewPassword = password;
            }}
            showLeftIcon
            showPassword={isConfirmationShown}
            toggleShowPassword={() => setIsConfirmationShown(!isConfirmationShown)}
          />
          <FormControlErrorMessage mt={3}>{confirmationError ?? ""}</FormControlErrorMessage>
        </FormControl>
      </VStack>
      <PasswordFooterText containerStyles={{ mt: "auto", pt: 8 }} />
    </AuthPage>
  );
});
