import type { AppAttributes } from "vornix/api/types/app-attributes";

const partsOf = (version: string) =>
  version.split(".").map((part) => Number.parseInt(part, 10) || 0);

/** Whether a version is at least the minimum. False if one of them is missing. */
export function isAtLeast(version?: string | null, minimum?: string | null) {
  if (!version || !minimum) return false;
  const [parts, least] = [partsOf(version), partsOf(minimum)];
  for (let index = 0; index < Math.max(parts.length, least.length); index++) {
    const difference = (parts[index] ?? 0) - (least[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return true;
}

/** Whether the services require an update of this version of the app. */
export function mustUpdate(
  appVersion: string | undefined,
  os: string,
  mobileApp: AppAttributes["mobileApp"],
) {
  const { forceVersions, minVersion } = mobileApp?.[os === "iOS" ? "ios" : "android"] ?? {};
  const isListed = forceVersions?.split(",").includes(appVersion ?? "") ?? false;
  return isListed || Boolean(minVersion && !isAtLeast(appVersion, minVersion));
}
