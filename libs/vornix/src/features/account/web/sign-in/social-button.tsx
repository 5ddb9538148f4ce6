interface SocialButtonProps {
  provider: string;
  appId: string;
  onLoginSuccess: (guest: { _profile: Record<string, string> }) => void;
  onLoginFailure: () => void;
}

/** Would sign in at a social network. Browsers have no connection to any, so it draws nothing. */
export const SocialButton = (_: SocialButtonProps) => null;
