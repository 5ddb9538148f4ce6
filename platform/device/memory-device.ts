import type { Cookie, CookieJar } from "./cookie-jar";
import type { Device } from "./device";
import type { PerformanceMonitor } from "./performance";
import type { LocalStore, SecureStore, SessionStore } from "./storage";
import type { AlertButton, Alerts, SystemInformation } from "./system";

export interface ShownAlert {
  title: string;
  message: string;
  buttons: AlertButton[];
}

const defaultSystem = {
  os: "ios",
  osVersion: "26.1",
  apiLevel: 0,
  brand: "Apple",
  modelId: "iPhone18,1",
  applicationVersion: "1.0.0",
  buildVersion: "1",
} as const;

/**
 * A phone in memory, for tests: what it stores, shows and is told stands open to them. A test
 * that starts the app again hands the same device to a new bridge.
 */
export class MemoryDevice implements Device {
  readonly system: SystemInformation;
  readonly texts = {
    local: new Map<string, string>(),
    session: new Map<string, string>(),
    secure: new Map<string, string>(),
    oldKeychain: new Map<string, string>(),
  };
  readonly shownAlerts: ShownAlert[] = [];
  readonly runningTraces: string[] = [];

  /** `cookies` can be those of a device that is connected to the sandbox. */
  constructor(
    system: Partial<SystemInformation> = {},
    readonly cookieValues = new Map<string, string>(),
  ) {
    this.system = { ...defaultSystem, ipAddress: async () => "192.168.1.20", ...system };
  }

  readonly alerts: Alerts = {
    show: (title, message, buttons = []) => void this.shownAlerts.push({ title, message, buttons }),
  };

  readonly local: LocalStore = {
    get: (key) => this.texts.local.get(key) ?? null,
    save: (key, text) => void this.texts.local.set(key, text),
    remove: (key) => void this.texts.local.delete(key),
    keys: () => [...this.texts.local.keys()],
  };

  readonly session: SessionStore = {
    get: async (key) => this.texts.session.get(key) ?? null,
    save: async (key, text) => void this.texts.session.set(key, text),
    remove: async (keys) => {
      for (const key of keys) this.texts.session.delete(key);
    },
    keys: async () => [...this.texts.session.keys()],
  };

  readonly secure: SecureStore = {
    get: async (key) => this.texts.secure.get(key) ?? null,
    save: async (key, text) => void this.texts.secure.set(key, text),
    remove: async (key) => void this.texts.secure.delete(key),
    isAvailable: async () => true,
  };

  readonly oldKeychain = { get: async (key: string) => this.texts.oldKeychain.get(key) ?? null };

  readonly cookies: CookieJar = {
    get: async () => this.listCookies(),
    all: async () => this.listCookies(),
    set: async (_url, { name, value }) => Boolean(this.cookieValues.set(name, value)),
    clear: async (_url, name) => this.cookieValues.delete(name),
    clearAll: async () => {
      this.cookieValues.clear();
      return true;
    },
    flush: async () => {},
  };

  readonly performance: PerformanceMonitor = {
    startTrace: async (name) => {
      this.runningTraces.push(name);
      return {
        stop: async () => void this.runningTraces.splice(this.runningTraces.indexOf(name), 1),
      };
    },
    createHttpMetric: () => ({
      start: async () => {},
      setResponse: () => {},
      stop: async () => {},
    }),
  };

  private listCookies(): Cookie[] {
    return [...this.cookieValues].map(([name, value]) => ({ name, value }));
  }
}
