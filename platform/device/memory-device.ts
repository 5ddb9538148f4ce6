import type { CookieJar } from "./cookie-jar";
import type { Device, Fetch } from "./device";
import type { Ask, Prompt } from "./simulated/prompts";
import { simulatePhone } from "./simulated/simulate-phone";
import type { SecureStore, TextStore } from "./storage";
import type { SystemInformation } from "./system";

/** The connection to a sandbox. */
interface Connection {
  cookies: Map<string, string>;
  fetch: Fetch;
}

/**
 * The simulated guest. By default, they choose the last button of each dialog, and close the
 * sign-in page.
 */
interface Guest {
  /** Chooses a button in a system dialog. */
  answer: Ask;
  /** Signs in on a page. Returns the URL of its redirect, or null to close the page. */
  signIn(page: string): Promise<string | null>;
}

/**
 * Creates a simulated phone with its data in memory. To restart the app, pass the same device to a
 * new bridge.
 */
export function createMemoryDevice(
  system: Partial<SystemInformation> = {},
  connection?: Connection,
) {
  const texts = {
    local: new Map<string, string>(),
    session: new Map<string, string>(),
    secure: new Map<string, string>(),
    oldKeychain: new Map<string, string>(),
  };
  const cookieValues = connection?.cookies ?? new Map<string, string>();
  const prompts: Prompt[] = [];
  const openedLinks: string[] = [];
  const guest: Guest = {
    answer: async ({ choices }) => choices.at(-1) ?? "",
    signIn: async () => null,
  };
  const ask: Ask = (prompt) => {
    prompts.push(prompt);
    return guest.answer(prompt);
  };

  return {
    ...simulatePhone(system, ask),
    guest,
    texts,
    cookieValues,
    prompts,
    openedLinks,

    local: memoryStore(texts.local),
    session: memoryStore(texts.session),
    secure: memorySecureStore(texts.secure),
    oldKeychain: { get: async (key: string) => texts.oldKeychain.get(key) ?? null },
    cookies: memoryCookieJar(cookieValues),
    fetch: connection?.fetch ?? fetch,
    pinnedRequests: { get: async () => {} },
    getRandomBytes: (length: number) => crypto.getRandomValues(new Uint8Array(length)),
    links: {
      open: async (url: string) => openedLinks.push(url),
      openSettings: async () => openedLinks.push("settings"),
    },
    signInBrowser: {
      toRedirectUri: (configured: string) => configured,
      open: (page: string) => guest.signIn(page),
    },
    connectivity: {
      onChange: (listener: (isConnected: boolean) => void) => {
        listener(true);
        return () => {};
      },
      getIpAddress: async () => "192.168.1.20",
    },
  } satisfies Device & Record<string, unknown>;
}

const memoryStore = (texts: Map<string, string>): TextStore => ({
  get: async (key) => texts.get(key) ?? null,
  save: async (key, text) => void texts.set(key, text),
  remove: async (keys) => {
    for (const key of keys) texts.delete(key);
  },
  keys: async () => [...texts.keys()],
});

const memorySecureStore = (texts: Map<string, string>): SecureStore => ({
  get: async (key) => texts.get(key) ?? null,
  save: async (key, text) => void texts.set(key, text),
  remove: async (key) => void texts.delete(key),
  isAvailable: async () => true,
});

function memoryCookieJar(values: Map<string, string>): CookieJar {
  const all = async () => [...values].map(([name, value]) => ({ name, value }));
  return {
    get: all,
    all,
    set: async (_url, { name, value }) => values.set(name, value).has(name),
    clear: async (_url, name) => values.delete(name),
    async clearAll() {
      values.clear();
      return true;
    },
    clearSession: async () => true,
    flush: async () => {},
  };
}
