import { getEnvProps } from "vornix/foundation/environment";
import { brands, type ConceptCode } from "./brands";

export interface EnvironmentEntry {
  /** The brand's web site and services there. */
  apiEndPoint: string;
  siteId: string;
}

/** The brands and servers between which testers switch a development build; each brand has all. */
export const ENVIRONMENT_OVERRIDES: Record<"codes" | "environments", readonly string[]> = {
  codes: ["PQ", "DZ", "FW", "NQ", "A38", "MQ", "QN"] satisfies ConceptCode[],
  environments: ["stage1", "stage2", "stage3", "dev1", "test1"],
};

/** `ENVIRONMENT_DZ_STAGE1` sets a server's address; without it the sandbox stands in. */
function readAddress(code: string, environment: string) {
  const settings = getEnvProps();
  const name = `ENVIRONMENT_${code}_${environment.toUpperCase()}`;
  return settings[name] ?? `${settings.SANDBOX_ADDRESS}/${code}`;
}

/** The entry of a stored choice, or null when there is none. */
export function findEnvironment(code: string, environment: string): EnvironmentEntry | null {
  const { codes, environments } = ENVIRONMENT_OVERRIDES;
  if (!codes.includes(code) || !environments.includes(environment)) return null;
  const { siteId } = brands[code as ConceptCode];
  return { apiEndPoint: readAddress(code, environment), siteId };
}
