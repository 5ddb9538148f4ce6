import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { errorBodyOf } from "./error-body";
import type { ScreenLock, SignInNavigation } from "./sign-in-navigation";

export type SocialNetwork = "google" | "apple" | "facebook";

/** What a social network returns about the guest. */
interface SocialIdentity {
  accessToken: string;
  user: string;
  email: string | null;
  fullName: { givenName: string | null; familyName: string | null };
}

export interface SocialSignIn {
  /** The networks to offer, in the order of their buttons. */
  networks: SocialNetwork[];
  /** Opens the network's login page. Resolves to null if the guest closes it. */
  signInAt: (network: SocialNetwork) => Promise<SocialIdentity | null>;
}

interface SocialLoginProps extends SignInNavigation {
  social: SocialSignIn;
  lock: ScreenLock;
}

const looks = {
  google: { bg: "googleSocialSignInBGColor", iconName: "mobile-google-login", borderWidth: 1 },
  apple: { bg: "appleSocialSignInBGColor", iconName: "mobile-apple-login", borderWidth: 0 },
  facebook: { bg: "facebookSocialSignInBGColor", iconName: "mobile-fb-login", borderWidth: 0 },
} as const;

/** The buttons that sign in with a social account. */
export function SocialLogin({ social, lock, replace }: SocialLoginProps) {
  const signIn = useSocialSignIn({ social, lock, replace });
  return (
    <HStack justifyContent="center" space={6}>
      {social.networks.map((network) => {
        const { iconName, ...box } = looks[network];
        return (
          <Pressable
            _pressed={{ opacity: 0.7 }}
            accessibilityLabel={`${network} Sign-in`}
            accessibilityRole="button"
            alignItems="center"
            borderColor="socialAuthBorderColor"
            borderRadius={4}
            boxSize="44px"
            justifyContent="center"
            key={network}
            onPress={() => lock.once(() => signIn(network))}
            {...box}
          >
            <BrandIcon
              alt=""
              fill={network === "apple" ? "white" : undefined}
              height={24}
              iconName={iconName}
              width={24}
            />
          </Pressable>
        );
      })}
    </HStack>
  );
}

function useSocialSignIn({ social, lock, replace }: SocialLoginProps) {
  const { appMessages, user } = useStore();
  const signInWith = {
    google: ({ accessToken }: SocialIdentity) => user.performGoogleSignIn(accessToken),
    facebook: ({ accessToken }: SocialIdentity) => user.performFacebookSignIn(accessToken),
    apple: (credential: SocialIdentity) => user.performAppleSignIn(credential),
  };

  async function linkApple() {
    const [refusal] = await handle(user.socialLink());
    // The store has already shown the error.
    if (refusal) return;
    user.loginModal.showLinkModal = false;
    user.loginModal.showLoginModal = false;
    lock.goBack();
  }

  return async (network: SocialNetwork) => {
    const [failure, identity] = await handle(social.signInAt(network));
    if (failure) Logger.log(`Signing in at ${network} failed: ${failure.message}`);
    if (!identity) return;
    const [refusal] = await handle<unknown>(signInWith[network](identity));
    if (!refusal) return lock.goBack();

    const { profileStatus, fault } = errorBodyOf(refusal);
    const isApple = network === "apple";
    if (profileStatus === "The account is not linked") {
      if (isApple) return linkApple();
      const socialAccountType = network === "google" ? "Google" : "Facebook";
      return replace("SocialLink", { socialAccountType });
    }
    if (profileStatus === "The account is not registered") {
      return replace(isApple ? "CreateAccountForAppleSignin" : "CreateAccount");
    }
    if (!isApple) return;
    const text = fault?.faultDescription ?? t("text.login.login_failure", "Failed to Login");
    appMessages.showError("Sorry, something went wrong", text, null, { okBtnText: "Okay" });
  };
}

export const AuthOrDivider = () => (
  <HStack alignItems="center" alignSelf="center" my={6} space={4} width="75%">
    <Divider bg="mobileAuthOrDividerBorderColor" flex={1} />
    <Text aria-hidden color="mobileAuthOrTextColor" fontSize={18} fontWeight={300}>
      or
    </Text>
    <Divider bg="mobileAuthOrDividerBorderColor" flex={1} />
  </HStack>
);
