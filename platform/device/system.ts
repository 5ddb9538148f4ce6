import type { AlertButton } from "vornix/core/platform-util";

/** Information about the phone and the installed app. */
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

/** The system's alert, which is shown above the app. */
export interface Alerts {
  /** Shows an OK button if none are given. If buttons are given, only they close the alert. */
  show(title: string, message: string, buttons?: AlertButton[]): void;
}
