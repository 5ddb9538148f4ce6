/*
 * Describes the current page or app screen together with its device, site and environment. What
 * the screen reports about itself comes first for the category, and the parts of the web path fill
 * some of the gaps. In the phone app there is no path to split, so those parts stay undefined.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { getEnvProps } from "vornix/foundation/environment";
import { PlatformType } from "vornix/foundation/platform-type";
import type { PlatformUtil } from "../../platform-util";

/** What a screen reports about itself. */
export interface PageDetails {
  /** Such as "pq|menu". */
  pageName?: string;
  pageType?: string;
  productCategoryPageType?: string;
  primaryCategory?: string;
}

export type DeviceInfo = Awaited<ReturnType<PlatformUtil["getDeviceInfo"]>>;

interface PageContext {
  details?: PageDetails;
  attributes?: AppAttributes;
  device?: DeviceInfo;
}

export function pageRecord(platform: PlatformUtil, { details, attributes, device }: PageContext) {
  // A path such as "/menu/pasta" splits into "", "menu" and "pasta", so index 1 is the first real
  // segment. Joined again, it reads "|menu|pasta".
  const path = pathParts(platform);
  const isCanadian = platform.getHostName().includes(".ca");
  // KV_ENV takes precedence, and APP_KV_ENV counts only if the former is empty or missing.
  const { KV_ENV, APP_KV_ENV } = getEnvProps();
  return {
    category: {
      menuType: path?.[2],
      pageType: details?.productCategoryPageType || details?.pageType,
      primaryCategory: details?.primaryCategory || path?.[1],
    },
    pageInfo: {
      destinationURL: platform.getLocationPathName(),
      pageName: details ? details.pageName : platform.getLocationPathName(),
      siteBrand: attributes?.concept?.conceptCode,
      siteName: attributes?.concept?.conceptCodeDesc,
      channel: channel(platform),
      deviceType: platform.getDeviceType(),
      deviceOS: device?.operatingSystem || "Unknown",
      osVersion: device?.osVersion || "Unknown",
      browserType: device?.browserType || "Unknown",
      browserVersion: device?.browserVersion || "Unknown",
      sysEnv: (KV_ENV || APP_KV_ENV) === "production" ? "PROD" : "development",
      menuType: path?.[2],
      pageType: details?.pageType,
      primaryCategory: path?.join("|"),
      cacheable: false,
      language: isCanadian ? "en_CA" : "en_US",
      geoCountry: isCanadian ? "CA" : "US",
    },
  };
}

/** Returns the segments of a web page's path. Undefined in the phone app. */
export const pathParts = (platform: PlatformUtil): string[] | undefined =>
  platform.PLATFORM_TYPE === PlatformType.APP
    ? undefined
    : platform.getLocationPathName().split("/");

function channel(platform: PlatformUtil): string {
  // This check has to come before the use of window, which a phone app need not provide.
  if (platform.PLATFORM_TYPE === PlatformType.APP) return "APP";
  return window.innerWidth < 768 ? "MOBILE" : "DESKTOP";
}
