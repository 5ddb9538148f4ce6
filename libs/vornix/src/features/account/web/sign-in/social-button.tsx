interface SocialButtonProps {
  provider: string;
  appId: string;
  onLoginSuccess: (guest: { _profile: Record<string, string> }) => void;
  onLoginFailure: () => void;
}

/** Renders nothing, because browsers can't sign in at social networks here. */
export const SocialButton = (_: SocialButtonProps) => null;
