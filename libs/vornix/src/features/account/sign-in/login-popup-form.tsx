import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useAskForBiometrics } from "vornix/widgets/hooks/use-ask-for-biometrics";
import { AuthFooterText } from "vornix/widgets/small/auth-footer-text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { EditField } from "../edit/edit-field";
import { FieldButton } from "../field-button";
import { FieldIcon } from "../field-icon";
import { AuthButton } from "./auth-button";
import { FailureBox } from "./auth-page";
import { BiometricIcon } from "./biometric-icon";
import { EmailField } from "./email-field";
import { errorBodyOf } from "./error-body";
import type { ScreenLock } from "./sign-in-navigation";

export enum LoginMode {
  APP_LOGIN = 1,
  /** The guest signs in to an existing account, to link a social account to it. */
  SOCIAL_LINK,
}

interface LoginPopupFormProps {
  mode?: LoginMode;
  /** The network of the social account that is linked: "Google" or "Facebook". */
  socialAccountType?: string;
  lock: ScreenLock;
  onForgotPassword: () => void;
  createAccountNavigation?: () => void;
  /** Replaces the link to the form for a new account. */
  footer?: ReactNode;
  /** Replaces the default label of the submit button. */
  submitLabel?: string;
  /** The name of the link for a forgotten password, for screen readers. */
  forgotPasswordLabel?: string;
}

/** The form that signs in by e-mail and password. */
export const LoginPopupForm = observer(function LoginPopupForm(props: LoginPopupFormProps) {
  const { mode = LoginMode.APP_LOGIN, socialAccountType = "", lock } = props;
  const form = useStore().user.loginModal;
  const { failure, setFailure, submit } = useSubmit(mode, lock);
  const [touched, setTouched] = useState({ email: false, password: false });
  const [isShown, setIsShown] = useState(false);
  const isSignIn = mode === LoginMode.APP_LOGIN;

  function type(field: "email" | "password", text: string) {
    form[field] = text;
    setTouched({ ...touched, [field]: true });
    setFailure("");
  }
  return (
    <VStack space={6}>
      <FailureBox text={failure} />
      <EmailField
        error={touched.email && form.errors.email}
        onChangeText={(email) => type("email", email)}
        onSubmitEditing={submit}
        returnKeyType="done"
        value={form.email}
      />
      <EditField
        autoCapitalize="none"
        autoComplete="current-password"
        error={touched.password && form.errors.password}
        InputLeftElement={<FieldIcon name="login-input-password" />}
        label="Password"
        moreButtons={
          <>
            {isSignIn && <BiometricIcon />}
            <FieldButton
              icon={isShown ? "open-eye" : "close-eye"}
              label={t(
                "accessibility.button.input_box_right_element_toggle_password_visibility",
                "toggle password visibility",
              )}
              onPress={() => setIsShown(!isShown)}
            />
          </>
        }
        onChangeText={(password) => type("password", password)}
        onSubmitEditing={submit}
        pl={0}
        returnKeyType="done"
        selectTextOnFocus
        testID="sign-in-password-input"
        textContentType="password"
        type={isShown ? "text" : "password"}
        value={form.password}
      />
      <Pressable
        _pressed={{ opacity: 0.6 }}
        accessibilityLabel={props.forgotPasswordLabel}
        accessibilityRole="link"
        alignSelf="flex-end"
        justifyContent="center"
        minH="44px"
        my={-3}
        onPress={() => lock.once(props.onForgotPassword)}
      >
        <Text color="loginModalTextColor" fontSize={14}>
          Forgot Password?
        </Text>
      </Pressable>
      {!isSignIn && (
        <Text color="role.body" fontSize={14} lineHeight={20} textAlign="center">
          {t(
            "text.link_account_bottom_text",
            `I acknowledge to connect my ${socialAccountType} account.`,
            { 0: socialAccountType },
          )}
        </Text>
      )}
      <TrackComp dataLinkInfo="login popup | sign in">
        <AuthButton
          isBusy={lock.isBusy}
          isDisabled={!form.isValid}
          label={props.submitLabel ?? (isSignIn ? "Log In" : "Link")}
          onPress={submit}
          testID="sign-in-submit"
        />
      </TrackComp>
      {isSignIn &&
        (props.footer ?? (
          <AuthFooterText
            activeText="Create Account"
            onPress={() => lock.once(() => props.createAccountNavigation?.())}
            passiveText="New user?"
          />
        ))}
    </VStack>
  );
});

function useSubmit(mode: LoginMode, { once, goBack }: ScreenLock) {
  const { user } = useStore();
  const form = user.loginModal;
  const askForBiometrics = useAskForBiometrics();
  const [failure, setFailure] = useState("");

  async function signIn() {
    // The login continues even if the guest refuses biometrics.
    await ignoreFailure(askForBiometrics());
    const [refusal] = await handle(user.loginAndGetUserProfile());
    if (refusal) {
      form.socialProfile = null;
      setFailure(
        errorBodyOf(refusal).fault?.faultDescription ??
          "This combination of user name and password is invalid.",
      );
      form.clearInvalidCredentials();
      return;
    }
    form.showLoginModal = false;
    goBack();
  }

  async function link() {
    const [refusal] = await handle(user.socialLink());
    if (refusal) {
      setFailure("Enter a valid email and password");
      return;
    }
    form.showLinkModal = false;
    form.showLoginModal = false;
    goBack();
  }

  const submit = () => {
    if (form.isValid) once(mode === LoginMode.SOCIAL_LINK ? link : signIn);
  };
  return { failure, setFailure, submit };
}
