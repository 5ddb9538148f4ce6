import { readJson } from "vornix/foundation/guards/read-json";
import { PlatformType } from "vornix/foundation/platform-type";
import { storageKeys } from "../persistence/storage-keys";
import type { PlatformUtil } from "../platform-util";

const key = storageKeys.LOGIN_FAILURE_ATTEMPTS;
const tenMinutes = 10 * 60 * 1000;

const isListOfTimes = (value: unknown): value is number[] =>
  Array.isArray(value) && value.every(Number.isFinite);

const readFailures = async (platform: PlatformUtil) =>
  readJson(await platform.getFromSecureStore(key), isListOfTimes) ?? [];

const writeFailures = (platform: PlatformUtil, times: number[]) =>
  platform.saveInSecureStore(key, JSON.stringify(times));

/** On phones, five failed sign-ins in ten minutes are too many, and so are ten in twenty. */
export async function maySignIn(platform: PlatformUtil) {
  if (platform.PLATFORM_TYPE === PlatformType.WEB) return true;
  const failures = await readFailures(platform);
  if (failures.length === 0) return true;
  const age = (time: number) => Date.now() - time;
  const recent = failures.filter((time) => age(time) <= tenMinutes);
  const older = failures.filter((time) => age(time) > tenMinutes && age(time) <= 2 * tenMinutes);
  await writeFailures(platform, [...recent, ...older]);
  return recent.length < 5 && recent.length + older.length < 10;
}

export async function recordFailure(platform: PlatformUtil) {
  await writeFailures(platform, [...(await readFailures(platform)), Date.now()]);
}
