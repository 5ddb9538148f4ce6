/*
 * Fills the shared login popup's form with a footer, labels and navigation. Registration and the
 * forgotten password both lead to pages under `/customer-service`. The submit lock is created here
 * and handed to the form, so the footer and the form share one busy state.
 */
import type { ComponentProps } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { AuthFooterText } from "vornix/widgets/small/auth-footer-text";
import { LoginPopupForm } from "../../sign-in/login-popup-form";

/**
 * Callers choose just these two. The props set below come after the spread, so they win.
 */
type LoginFormProps = Pick<ComponentProps<typeof LoginPopupForm>, "mode" | "socialAccountType">;

/** The login form of the group's own pages. */
export function LoginForm(props: LoginFormProps) {
  const { platformUtil } = useStore();
  const { isBusy, once } = useSubmitLock();
  const open = (page: string) => platformUtil.navigateToRoute(`/customer-service/${page}`);
  return (
    <LoginPopupForm
      {...props}
      footer={
        <AuthFooterText
          activeText="Register"
          onPress={() => once(() => open("registration"))}
          passiveText={t("label.login.register", "")}
        />
      }
      forgotPasswordLabel={t("accessibility.button.text.forgot_password", "Forgot Password?")}
      // The guest stays on the page that has opened the login.
      lock={{ isBusy, once, goBack: () => {} }}
      onForgotPassword={() => open("forgot-password")}
      submitLabel={t("common.LogInPopUp.submitCTA.label", "Log In")}
    />
  );
}
