import { t } from "vornix/foundation/texts";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { AuthPage } from "./auth-page";
import { LoginMode, LoginPopupForm } from "./login-popup-form";

interface SocialLinkProps {
  /** "Google" or "Facebook". */
  socialAccountType: string;
  onForgotPassword: () => void;
}

/** Links a social account to an existing account. */
export function SocialLink({ socialAccountType, onForgotPassword }: SocialLinkProps) {
  return (
    <AuthPage
      text={t(
        "text.link_account_sub_text",
        `You already have an account using this email address.\n Sign in to link your account to your ${socialAccountType} or register using a different email address `,
        { 0: socialAccountType },
      )}
      title="Link Account"
    >
      <LoginPopupForm
        lock={useSubmitLock()}
        mode={LoginMode.SOCIAL_LINK}
        onForgotPassword={onForgotPassword}
        socialAccountType={socialAccountType}
      />
    </AuthPage>
  );
}
