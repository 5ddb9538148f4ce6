import type { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";

/** The screens that the forms of the sign-in put in their own place. */
export interface SignInMoves {
  replace: (
    screen: "Login" | "CreateAccount" | "CreateAccountForAppleSignin" | "SocialLink",
    params?: { socialAccountType: string },
  ) => void;
}

/** Shared by all that submits or leaves a screen. */
export type ScreenLock = ReturnType<typeof useSubmitLock>;
