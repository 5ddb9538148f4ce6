import { getEnvProps } from "vornix/foundation/environment";
import { isNotSwitchedOff } from "vornix/foundation/switches";
import type { Root } from "../root";

type Setting = "isFraudProtectToGoEnabled" | "isFraudProtectWebMobilePayEnabled";

/** Starts the device fingerprint that payments send for fraud checks, if the setting is on. */
export function startFingerprint({ common, platformUtil }: Root, setting: Setting) {
  const isWanted = common.appAttributes?.configs?.[setting];
  const { DFP_TENANT_ID: tenantId } = getEnvProps();
  if (isNotSwitchedOff(isWanted) && tenantId) platformUtil.initDFP(tenantId);
}
