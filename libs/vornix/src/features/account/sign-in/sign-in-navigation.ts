import type { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";

/** Replaces the current login screen with another one. */
export interface SignInNavigation {
  replace: (
    screen: "Login" | "CreateAccount" | "CreateAccountForAppleSignin" | "SocialLink",
    params?: { socialAccountType: string },
  ) => void;
}

/** The lock that the buttons of a screen share. */
export type ScreenLock = ReturnType<typeof useSubmitLock>;
