import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { useAskForBiometrics } from "./use-ask-for-biometrics";

/** Signs the guest in, and then offers to do so by fingerprint or face from now on. */
export function useLogIn() {
  const { user } = useStore();
  const askForBiometrics = useAskForBiometrics();
  return async () => {
    await user.doLogin();
    if (await user.shouldAskBiometrics()) await handle(askForBiometrics());
  };
}
