import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { FormControl, FormControlErrorMessage } from "vornix/ui/form/form-control";
import { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { ClearFieldButton, FieldButton } from "../field-button";
import { newPasswordField, newPasswordRules } from "../password/password-rules";
import { PasswordValidation } from "../password/password-validation";
import { EditField } from "./edit-field";
import { EditForm, useConfirmStep } from "./edit-form";

const typing = {
  ...newPasswordField,
  autoCapitalize: "none",
  returnKeyType: "go",
  selectTextOnFocus: true,
} as const;

export const ChangePassword = observer(function ChangePassword() {
  const { userProfileModel: model } = useStore().user;
  const { userNewPassword, userConfirmPassword, errors } = model;
  const isPhoneApp = useIsPhoneApp();
  const confirm = useConfirmStep();
  const [isAsking, setIsAsking] = useState(false);
  const [isStrong, setIsStrong] = useState(false);
  const [wasLeft, setWasLeft] = useState(false);
  const [isConfirmationTouched, setIsConfirmationTouched] = useState(false);
  const password = useVisibility();
  const confirmation = useVisibility();
  return (
    <EditForm
      canSave={isStrong && !errors.userNewPassword && !errors.userConfirmPassword}
      onSave={() => (isPhoneApp ? setIsAsking(true) : confirm())}
      title={t("text.myaccount.editpassword.title", "Change Password")}
    >
      <FormControl isInvalid={wasLeft && Boolean(errors.userNewPassword)}>
        <PasswordValidation
          {...newPasswordRules}
          {...typing}
          autoFocus
          InputRightElement={
            <>
              {password.eye}
              {userNewPassword !== "" && (
                <ClearFieldButton
                  field="New Password"
                  onPress={() => {
                    model.userNewPassword = "";
                  }}
                />
              )}
            </>
          }
          label="New Password"
          onInputBlur={() => setWasLeft(true)}
          password={userNewPassword}
          setIsPasswordValid={setIsStrong}
          setPassword={(text) => {
            model.userNewPassword = text;
          }}
          showPassword={password.isShown}
        />
        <FormControlErrorMessage>{errors.userNewPassword}</FormControlErrorMessage>
      </FormControl>
      <EditField
        {...typing}
        error={isConfirmationTouched && errors.userConfirmPassword}
        label="Confirm New Password"
        moreButtons={confirmation.eye}
        onChangeText={(text) => {
          setIsConfirmationTouched(true);
          model.userConfirmPassword = text;
        }}
        onInputBlur={() => setIsConfirmationTouched(true)}
        type={confirmation.isShown ? "text" : "password"}
        value={userConfirmPassword}
      />
      <ConfirmationModal
        bodyText="Are you sure you want to change your password?"
        headerText="Change password"
        isOpen={isAsking}
        onCancelCTA={() => setIsAsking(false)}
        onConfirmCTA={() => {
          setIsAsking(false);
          confirm();
        }}
      />
    </EditForm>
  );
});

function useVisibility() {
  const [isShown, setIsShown] = useState(false);
  const eye = (
    <FieldButton
      icon={isShown ? "open-eye" : "close-eye"}
      label={isShown ? "hide-password" : "show-password"}
      onPress={() => setIsShown(!isShown)}
    />
  );
  return { isShown, eye };
}
