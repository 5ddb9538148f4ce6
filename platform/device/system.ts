import type { AlertButton } from "vornix/core/platform-util";

export interface SystemInformation {
  os: "ios" | "android";
  osVersion: string;
  /** Android's API level; 0 on iOS. */
  apiLevel: number;
  brand: string | null;
  modelId: string | null;
  applicationVersion: string | null;
  buildVersion: string | null;
}

export interface Alerts {
  /**
   * Without `buttons`, the alert has an OK button. Otherwise, only the given buttons close the
   * alert.
   */
  show(title: string, message: string, buttons?: AlertButton[]): void;
}
