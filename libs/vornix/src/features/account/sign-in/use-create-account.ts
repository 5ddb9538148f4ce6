import { useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { randomPaswwordGenerator } from "vornix/foundation/random-text";
import { useAskForBiometrics } from "vornix/widgets/hooks/use-ask-for-biometrics";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { useScrollTargets } from "vornix/widgets/scrollers/scroll-targets";
import { accountFields } from "./new-account-fields";

interface CreateAccountOptions {
  isPasswordValid: boolean;
  /** Set for a form that has no fields for a name, e-mail address or password. */
  fromAppleSignIn?: boolean;
}

/**
 * Returns the state of the form for a new account. `submit` creates the account, or scrolls to the
 * first field with an error.
 */
export function useCreateAccount({ isPasswordValid, fromAppleSignIn }: CreateAccountOptions) {
  const { user } = useStore();
  const lock = useSubmitLock();
  const askForBiometrics = useAskForBiometrics();
  const scroller = useRef<ScrollView>(null);
  const targets = useScrollTargets(scroller);
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [failure, setFailure] = useState("");

  async function submit() {
    const form = user.signUpModel;
    if (fromAppleSignIn) form.password = randomPaswwordGenerator();
    setIsSubmitted(true);
    const faulty = accountFields.filter(
      (name) => form.errors[name] && !(fromAppleSignIn && name === "phoneNumber"),
    );
    if (!isPasswordValid && !faulty.includes("password")) faulty.push("password");
    const first = accountFields.find((name) => faulty.includes(name));
    if (first) {
      targets.scrollTo(first);
      return;
    }
    await ignoreFailure(askForBiometrics());
    const [refusal] = await handle(user.signUpAndGetUserProfile());
    setFailure(refusal?.message ?? "");
    if (refusal) scroller.current?.scrollTo({ y: 0, animated: true });
    else lock.goBack();
  }
  return { lock, scroller, targets, isSubmitted, failure, submit: () => lock.once(submit) };
}
