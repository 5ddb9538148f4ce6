import type { Cookies } from "vornix/core/platform-util";
import { Logger } from "vornix/foundation/logger";
import type { Cookie } from "../device/cookie-jar";
import type { Device } from "../device/device";
import { logFailure } from "../log-failure";

/** Cookies of the group's services. Don't log their values, because these are secret. */
export function cookies({ cookies: jar, system }: Device): Cookies {
  let apiPrefix = "";

  const getCookies = async (url = apiPrefix) => {
    const found = await jar.get(url);
    if (!found.length) return null;
    return Object.fromEntries(found.map(({ name, value }) => [name, value]));
  };

  const clearCookie = async (name: string, url = apiPrefix) => {
    if (!(await jar.clear(url, name))) throw new Error("Unable to set Cookie");
  };

  const clearNamed = async (names: string[], url = apiPrefix) => {
    const found = await jar.get(url);
    const clears = found.map(async ({ name }) => {
      Logger.log(`${names.includes(name) ? "Clearing" : "Keeping"} the cookie ${name}`);
      if (names.includes(name)) await clearCookie(name, url);
    });
    for (const clear of await Promise.allSettled(clears)) {
      if (clear.status === "rejected") logFailure("A cookie was not cleared:", clear.reason);
    }
  };

  return {
    setAPIPrefix(prefix) {
      apiPrefix = prefix;
    },
    async setCookie(name, value, url = apiPrefix) {
      if (!(await jar.set(url, { name, value }))) throw new Error("Unable to set Cookie");
    },
    async getCookie(name, url) {
      return (await getCookies(url))?.[name] ?? null;
    },
    getCookies,
    clearCookie,
    async clearCookies(names, url) {
      if (names?.length) await clearNamed(names, url);
      else await jar.clearAll();
      if (system.os === "android") await jar.flush();
    },
    async listCookies() {
      if (system.os !== "ios") return;
      for (const cookie of await jar.all()) Logger.log(describe(cookie));
    },
  };
}

const describe = ({ value: _secret, ...cookie }: Cookie) => `Cookie ${JSON.stringify(cookie)}`;
