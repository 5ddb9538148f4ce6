import { getEnvProps } from "vornix/foundation/environment";
import { brands } from "./brands";

export interface EnvironmentEntry {
  /** The brand's web site and services there. */
  apiEndPoint: string;
  siteId: string;
}

const codes = ["PQ", "DZ", "FW", "NQ", "A38", "MQ", "QN"] as const;
const environments = ["stage1", "stage2", "stage3", "dev1", "test1"] as const;

/** `ENVIRONMENT_DZ_STAGE1` sets a server's address; without it the sandbox stands in. */
function readAddress(code: string, environment: string) {
  const settings = getEnvProps();
  const name = `ENVIRONMENT_${code}_${environment.toUpperCase()}`;
  return settings[name] ?? `${settings.SANDBOX_ADDRESS}/${code}`;
}

/**
 * The brands and servers between which testers switch a development build: by concept code, then
 * by environment.
 */
export const ENVIRONMENT_OVERRIDES: Record<
  string,
  Record<string, EnvironmentEntry>
> = Object.fromEntries(
  codes.map((code) => [
    code,
    Object.fromEntries(
      environments.map((environment) => [
        environment,
        {
          get apiEndPoint() {
            return readAddress(code, environment);
          },
          siteId: brands[code].siteId,
        },
      ]),
    ),
  ]),
);

/** The entry of a stored choice, or null when the table lacks it. */
export function findEnvironment(code: string, environment: string): EnvironmentEntry | null {
  const entries = Object.hasOwn(ENVIRONMENT_OVERRIDES, code) ? ENVIRONMENT_OVERRIDES[code] : {};
  return Object.hasOwn(entries, environment) ? { ...entries[environment] } : null;
}
