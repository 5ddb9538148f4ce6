import { observer } from "mobx-react-lite";
import { useState } from "react";
import ApiServices from "vornix/api/api-services";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { SuccessConfirmationModal } from "vornix/widgets/dialogs/success-confirmation-modal";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { EditField } from "../edit/edit-field";
import { FieldButton } from "../field-button";
import { FieldIcon } from "../field-icon";
import { newPasswordField, newPasswordRules } from "../password/password-rules";
import { PasswordValidation } from "../password/password-validation";
import { PasswordFooterText } from "../password-footer-text";
import { AuthButton } from "./auth-button";
import { AuthPage } from "./auth-page";

/** Changes the password of a signed-in guest, who must also type the current one. */
export const ConfirmPassword = observer(function ConfirmPassword() {
  const { user } = useStore();
  const { isBusy, once, goBack } = useSubmitLock();
  const [current, setCurrent] = useState("");
  const [password, setPassword] = useState("");
  const [isStrong, setIsStrong] = useState(false);
  const [isCurrentShown, setIsCurrentShown] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const [failure, setFailure] = useState("");
  const [isChanged, setIsChanged] = useState(false);

  async function save() {
    const { userProfile, userProfileModel: model } = user;
    const [loginError] = await handle(ApiServices.User.login(userProfile?.login ?? "", current));
    setFailure(loginError ? "This combination of user name and password is invalid." : "");
    if (loginError) return;
    model.userNewPassword = password;
    model.userConfirmPassword = password;
    const [refusal] = await handle(user.updateUserPassword());
    setIsChanged(!refusal);
  }
  return (
    <AuthPage failure={failure}>
      <VStack space={8}>
        <EditField
          autoCapitalize="none"
          autoComplete="current-password"
          InputLeftElement={<FieldIcon name="login-input-password" />}
          label="Current Password"
          moreButtons={
            <FieldButton
              icon={isCurrentShown ? "mobile-open-eye" : "close-eye"}
              label={isCurrentShown ? "hide-password" : "show-password"}
              onPress={() => setIsCurrentShown(!isCurrentShown)}
            />
          }
          onChangeText={setCurrent}
          pl={0}
          textContentType="password"
          type={isCurrentShown ? "text" : "password"}
          value={current}
        />
        <PasswordValidation
          {...newPasswordRules}
          {...newPasswordField}
          label="New Password"
          password={password}
          setIsPasswordValid={setIsStrong}
          setPassword={setPassword}
          showLeftIcon
          showPassword={isShown}
          toggleShowPassword={() => setIsShown(!isShown)}
        />
      </VStack>
      <Box mt={10}>
        <PasswordFooterText containerStyles={{ mb: 4 }} />
        <AuthButton
          isBusy={isBusy}
          isDisabled={!current || !isStrong}
          label="Save"
          onPress={() => once(save)}
        />
      </Box>
      <PasswordChangedModal isOpen={isChanged} onClose={goBack} />
    </AuthPage>
  );
});

interface PasswordChangedModalProps {
  isOpen: boolean;
  onClose: () => void;
}

export const PasswordChangedModal = ({ isOpen, onClose }: PasswordChangedModalProps) => (
  <SuccessConfirmationModal
    bodyText="Your password was changed successfully."
    confirmCTAText="GOT IT"
    headerText="Password Changed"
    isOpen={isOpen}
    onConfirmCTA={onClose}
    renderIcon={<BrandIcon alt="" height={146} iconName="mobile-check-mail" width={146} />}
  />
);
