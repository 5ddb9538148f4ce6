import { getEnvProps } from "vornix/foundation/environment";
import { brands, type ConceptCode } from "./brands";

export interface EnvironmentEntry {
  /** The base URL of the brand's services. */
  apiEndPoint: string;
  siteId: string;
}

/** Brands and environments that testers can choose in a development build. */
export const ENVIRONMENT_OVERRIDES: Record<"codes" | "environments", readonly string[]> = {
  codes: ["PQ", "DZ", "FW", "NQ", "A38", "MQ", "QN"] satisfies ConceptCode[],
  environments: ["stage1", "stage2", "stage3", "dev1", "test1"],
};

/** Reads the address from a setting such as `ENVIRONMENT_DZ_STAGE1`. The default is the sandbox. */
function readAddress(code: string, environment: string) {
  const settings = getEnvProps();
  const name = `ENVIRONMENT_${code}_${environment.toUpperCase()}`;
  return settings[name] ?? `${settings.SANDBOX_ADDRESS}/${code}`;
}

/** Returns the environment, or null if testers can't choose it. */
export function findEnvironment(code: string, environment: string): EnvironmentEntry | null {
  const { codes, environments } = ENVIRONMENT_OVERRIDES;
  if (!codes.includes(code) || !environments.includes(environment)) return null;
  const { siteId } = brands[code as ConceptCode];
  return { apiEndPoint: readAddress(code, environment), siteId };
}
