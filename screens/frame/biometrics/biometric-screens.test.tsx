// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { AppBiometricScreen, AuthBiometricScreen } from "./biometric-screens";

const passes = async () => true;
const givesUp = async () => false;
const breaks = async () => {
  throw new Error("The sensor is gone");
};

/** Renders one of the screens, waits until it has closed, and returns its steps. */
async function recognise(Screen: typeof AuthBiometricScreen, prompt: () => Promise<boolean>) {
  const steps: string[] = [];
  const step = (name: string) => vi.fn(async () => void steps.push(name));
  const prompts = vi.fn(prompt);
  const platform = {
    performBiometricAuthentication: prompts,
  };
  const { store, rerender } = renderWidget(null, platform);
  const { user } = store;
  user.trySilentLogin = step("sign in silently");
  user.forgetGuest = step("forget");
  user.refreshSession = step("sign in again") as typeof user.refreshSession;
  user.logout = vi.fn(async (error) => void steps.push(`sign out: ${error?.message}`));
  const close = vi.fn((name: string) => void steps.push(name));
  const goBack = () => close("back");
  const signIn = { goBack: () => close("back to before the sign-in") };
  const navigation = { goBack, getParent: () => signIn };
  rerender(<Screen navigation={navigation} />);
  rerender(<Screen navigation={{ ...navigation }} />);
  await vi.waitFor(() => expect(close).toHaveBeenCalled());
  expect(prompts).toHaveBeenCalledOnce();
  return steps.join(", ");
}

test.each([
  [
    "at the start, a recognised guest is signed in",
    AppBiometricScreen,
    passes,
    "sign in silently, back",
  ],
  ["at the start, an unrecognised guest is forgotten", AppBiometricScreen, givesUp, "forget, back"],
  [
    "at the start, an error signs the guest out",
    AppBiometricScreen,
    breaks,
    "sign out: Authentication failed., back",
  ],
  [
    "in the sign-in, a recognised guest is signed in again",
    AuthBiometricScreen,
    passes,
    "sign in again, back to before the sign-in",
  ],
  [
    "in the sign-in, an unrecognised guest is forgotten",
    AuthBiometricScreen,
    givesUp,
    "forget, back",
  ],
  [
    "in the sign-in, an error signs the guest out",
    AuthBiometricScreen,
    breaks,
    "sign out: Authentication error., back",
  ],
])("%s", async (_, Screen, prompt, expected) => {
  expect(await recognise(Screen, prompt)).toBe(expected);
});
