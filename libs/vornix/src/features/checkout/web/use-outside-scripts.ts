import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import type { Checkout } from "../checkout";

/** Those of a service that looks for fraud, and of one that helps guests to use the page. */
export function useOutsideScripts() {
  const { checkout, common, platformUtil } = useStore();
  const { audioEyeURL, configs } = common.appAttributes ?? {};
  const isFraudWatched = configs?.isFraudProtectToGoEnabled === "true";
  const fingerprintURL =
    isFraudWatched && (checkout as Checkout | null)?.checkoutAttributes?.dfpJSURL;

  useEffect(() => {
    if (fingerprintURL) platformUtil.loadScript(fingerprintURL, "DFP", takeFingerprint);
  }, [fingerprintURL, platformUtil]);
  useEffect(() => {
    if (audioEyeURL) platformUtil.loadScript(audioEyeURL, "AudioEye");
  }, [audioEyeURL, platformUtil]);
}

const takeFingerprint = () => {
  const { dfp } = globalThis as { dfp?: { doFpt?(page: Document): void } };
  dfp?.doFpt?.(document);
};
