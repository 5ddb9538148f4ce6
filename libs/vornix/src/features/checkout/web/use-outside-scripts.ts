import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";

/**
 * Loads the external scripts of payment pages: one detects fraud, if `setting` turns it on, and one
 * makes the page more accessible. Use this only in components with `observer`.
 */
export function useOutsideScripts(
  fingerprintURL: string | undefined,
  setting: "isFraudProtectToGoEnabled" | "isFraudProtectWebMobilePayEnabled",
) {
  const { common, platformUtil } = useStore();
  const { audioEyeURL, configs } = common.appAttributes ?? {};
  const isWatched = configs?.[setting] === "true";

  useEffect(() => {
    if (isWatched && fingerprintURL) {
      platformUtil.loadScript(fingerprintURL, "DFP", createFingerprint);
    }
  }, [fingerprintURL, isWatched, platformUtil]);
  useEffect(() => {
    if (audioEyeURL) platformUtil.loadScript(audioEyeURL, "AudioEye");
  }, [audioEyeURL, platformUtil]);
}

const createFingerprint = () => {
  const { dfp } = globalThis as { dfp?: { doFpt?(page: Document): void } };
  dfp?.doFpt?.(document);
};
