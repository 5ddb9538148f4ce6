import CookieManager from "@preeternal/react-native-cookie-manager";
import type { CookieJar } from "../cookie-jar";

/** The system's cookie jar. */
export const cookieJar: CookieJar = {
  get: async (url) => [...(await CookieManager.getAsArray(url))],
  all: async () => [...(await CookieManager.getAllAsArray())],
  set: (url, cookie) => CookieManager.set(url, cookie),
  clear: (url, name) => CookieManager.clearByName(url, name),
  clearAll: () => CookieManager.clearAll(),
  clearSession: () => CookieManager.removeSessionCookies(),
  flush: () => CookieManager.flush(),
};
