import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { BiometricAuthentication } from "./biometric-authentication";

interface StartProps {
  navigation: { goBack(): void };
}

interface SignInProps extends StartProps {
  navigation: StartProps["navigation"] & { getParent(): StartProps["navigation"] | undefined };
}

/** Signs a remembered guest in once the phone has recognised them. */
export function AppBiometricScreen({ navigation }: StartProps) {
  const { network, user } = useStore();
  const andClose = (work: Promise<unknown>) =>
    void ignoreFailure(work).then(() => navigation.goBack());
  const signIn = async () => {
    // This screen is transparent but blocks taps, so the busy indicator must show.
    network.isAwaited = true;
    await ignoreFailure(user.trySilentLogin());
    network.isAwaited = false;
    navigation.goBack();
  };
  return (
    <BiometricAuthentication
      onError={() => andClose(user.logout(new Error("Authentication failed.")))}
      onFailure={() => andClose(user.forgetGuest())}
      onSuccess={signIn}
    />
  );
}

/** Signs a guest in again, once the phone has recognised them. */
export function AuthBiometricScreen({ navigation }: SignInProps) {
  const { user } = useStore();
  const andClose = (work: Promise<unknown>) =>
    void ignoreFailure(work).then(() => navigation.goBack());
  const signInAgain = async () => {
    const [failure] = await handle(user.refreshSession());
    if (failure) return andClose(user.logout(failure as unknown as Error, true));
    // Closes the whole sign-in.
    navigation.getParent()?.goBack();
  };
  return (
    <BiometricAuthentication
      onError={() => andClose(user.logout(new Error("Authentication error.")))}
      onFailure={() => andClose(user.forgetGuest())}
      onSuccess={signInAgain}
    />
  );
}
