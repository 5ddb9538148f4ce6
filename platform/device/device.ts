import type { CookieJar } from "./cookie-jar";
import type { PerformanceMonitor } from "./performance";
import type { LocalStore, SecureStore, SessionStore } from "./storage";
import type { Alerts, SystemInformation } from "./system";

/**
 * Everything outside the app's own code that the platform bridge uses: one small interface for
 * each facility. The phone, the preview in a browser and the tests each bring their own.
 */
export interface Device {
  system: SystemInformation;
  alerts: Alerts;
  local: LocalStore;
  session: SessionStore;
  secure: SecureStore;
  /** Read only: what an earlier generation of the app left on an iPhone. */
  oldKeychain: { get(key: string): Promise<string | null> };
  cookies: CookieJar;
  performance: PerformanceMonitor;
}
