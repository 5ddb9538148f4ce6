import { getEnvProps } from "vornix/foundation/environment";
import { isNotSwitchedOff } from "vornix/foundation/switches";
import type { Root } from "../root";

type Setting = "isFraudProtectToGoEnabled" | "isFraudProtectWebMobilePayEnabled";

/** Starts the device fingerprint for fraud checks, if it is enabled. */
export function startFingerprint({ common, platformUtil }: Root, setting: Setting) {
  const isWanted = common.appAttributes?.configs?.[setting];
  const { DFP_TENANT_ID: tenantId } = getEnvProps();
  if (isNotSwitchedOff(isWanted) && tenantId) platformUtil.initDFP(tenantId);
}
