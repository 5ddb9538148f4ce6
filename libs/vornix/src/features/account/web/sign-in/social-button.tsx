interface SocialButtonProps {
  provider: string;
  appId: string;
  onLoginSuccess: (guest: { _profile: Record<string, string> }) => void;
  onLoginFailure: () => void;
}

/** Renders nothing. It remains because the group's own pages import it. */
export const SocialButton = (_: SocialButtonProps) => null;
