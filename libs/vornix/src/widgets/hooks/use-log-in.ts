import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { useAskForBiometrics } from "./use-ask-for-biometrics";

/** Returns a function that signs the guest in and may then offer sign-in by fingerprint or face. */
export function useLogIn() {
  const { user } = useStore();
  const askForBiometrics = useAskForBiometrics();
  return async () => {
    await user.doLogin();
    if (await user.shouldAskBiometrics()) await ignoreFailure(askForBiometrics());
  };
}
