import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { KeyValueStores } from "vornix/core/platform-util";
import { type EnvironmentEntry, findEnvironment } from "../../environment/environment-overrides";

/** Where the developer settings keep which brand and servers a tester has switched to. */
const codeKey = storageKeys.CONCEPT_CODE_OVERRIDE;
const environmentKey = storageKeys.CONCEPT_CODE_ENV_OVERRIDE;

interface EnvironmentChoice extends EnvironmentEntry {
  conceptCode: string;
}

/** The servers that a tester has chosen for this phone, if they are still in the table. */
export async function getEnvironmentOverrides(
  stores: Pick<KeyValueStores, "getFromLocalStorage">,
): Promise<EnvironmentChoice | null> {
  const conceptCode = await stores.getFromLocalStorage(codeKey);
  const environment = await stores.getFromLocalStorage(environmentKey);
  const entry = conceptCode && environment && findEnvironment(conceptCode, environment);
  return entry ? { ...entry, conceptCode } : null;
}

/** Takes effect when the app is next started. */
export async function chooseEnvironment(
  stores: Pick<KeyValueStores, "saveInLocalStorage">,
  conceptCode: string,
  environment: string,
) {
  await stores.saveInLocalStorage(codeKey, conceptCode);
  await stores.saveInLocalStorage(environmentKey, environment);
}
