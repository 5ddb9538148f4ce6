import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";

/**
 * The scripts that others have on pages for paying: one looks for fraud, where that is switched on,
 * and one helps guests to use the page. For observers.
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
      platformUtil.loadScript(fingerprintURL, "DFP", takeFingerprint);
    }
  }, [fingerprintURL, isWatched, platformUtil]);
  useEffect(() => {
    if (audioEyeURL) platformUtil.loadScript(audioEyeURL, "AudioEye");
  }, [audioEyeURL, platformUtil]);
}

const takeFingerprint = () => {
  const { dfp } = globalThis as { dfp?: { doFpt?(page: Document): void } };
  dfp?.doFpt?.(document);
};
