import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useStore } from "vornix/core/use-store";
import { getEnvProps } from "vornix/foundation/environment";
import { Box } from "vornix/ui/elements/box";
import { useLatest } from "vornix/ui/elements/use-latest";
import type { ReCaptchaProps } from "./re-captcha";

/** The API that the service's script adds to the page. */
interface ChallengeService {
  ready: (run: () => void) => void;
  render: (frame: unknown, options: object) => void;
}

const challengeService = () => (globalThis as { grecaptcha?: ChallengeService }).grecaptcha;

const defaultScript = "https://www.google.com/recaptcha/api.js";

/** The script counts as missing after this many milliseconds. `loadScript` reports no failures. */
const scriptTimeout = 15_000;

export function WebChallenge(props: ReCaptchaProps) {
  const { platformUtil } = useStore();
  const frame = useRef<View>(null);
  const latest = useLatest(props);

  useEffect(() => {
    const { siteKey } = latest.current;
    let isShown = true;
    const timer = setTimeout(() => latest.current.onError(), scriptTimeout);
    const draw = () => {
      if (!isShown) return;
      clearTimeout(timer);
      challengeService()?.render(frame.current, {
        sitekey: siteKey,
        size: "normal",
        callback: (token: string) => latest.current.onVerify(token),
        "expired-callback": () => latest.current.onExpire?.(),
        "error-callback": () => latest.current.onError(),
      });
      latest.current.onLoad?.();
    };
    const address = `${getEnvProps().RECAPTCHA_SCRIPT_URL || defaultScript}?render=explicit&hl=en`;
    platformUtil.loadScript(address, "recaptcha", () => challengeService()?.ready(draw));
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [latest, platformUtil]);
  return <Box minH="78px" minW="304px" ref={frame} />;
}
