import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { KeyValueStores } from "vornix/core/platform-util";
import { type EnvironmentEntry, findEnvironment } from "../../environment/environment-overrides";

// Storage keys of the brand and the servers that are chosen in the developer settings
const codeKey = storageKeys.CONCEPT_CODE_OVERRIDE;
const environmentKey = storageKeys.CONCEPT_CODE_ENV_OVERRIDE;

interface EnvironmentChoice extends EnvironmentEntry {
  conceptCode: string;
}

/**
 * Returns the brand and the servers chosen on this phone, or null if none are chosen or the choice
 * no longer exists.
 */
export async function getEnvironmentOverrides(
  stores: Pick<KeyValueStores, "getFromLocalStorage">,
): Promise<EnvironmentChoice | null> {
  const conceptCode = await stores.getFromLocalStorage(codeKey);
  const environment = await stores.getFromLocalStorage(environmentKey);
  const entry = conceptCode && environment && findEnvironment(conceptCode, environment);
  return entry ? { ...entry, conceptCode } : null;
}

/** Saves the choice, which takes effect at the app's next start. */
export async function chooseEnvironment(
  stores: Pick<KeyValueStores, "saveInLocalStorage">,
  conceptCode: string,
  environment: string,
) {
  await stores.saveInLocalStorage(codeKey, conceptCode);
  await stores.saveInLocalStorage(environmentKey, environment);
}
