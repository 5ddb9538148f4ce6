import type { SocialMediaType, SocialProfile } from "vornix/api/types/user-types";
import type { ChosenPicture } from "./login-modal";

/** The group's own pages use these members. */
export interface LoginModalInterface {
  email: string;
  password: string;
  socialUID: string;
  socialMediaType: SocialMediaType | undefined;
  showLoginModal: boolean;
  showLinkModal: boolean;
  allowDismiss: boolean;
  isLoginEnforced: boolean;
  disableAutoLogin: boolean;
  promptBiometricAuth: boolean;
  socialProfile: SocialProfile | null;
  userSelectedProfilePicture: ChosenPicture | null;
  readonly errors: Partial<Record<"email" | "password", string>>;
  readonly isValid: boolean;
  reset: () => void;
  clearInvalidCredentials: () => void;
}
