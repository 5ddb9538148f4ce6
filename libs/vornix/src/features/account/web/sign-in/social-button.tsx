interface SocialButtonProps {
  provider: string;
  appId: string;
  onLoginSuccess: (guest: { _profile: Record<string, string> }) => void;
  onLoginFailure: () => void;
}

/** Renders nothing. Web pages don't support signing in with a social account. */
export const SocialButton = (_: SocialButtonProps) => null;
