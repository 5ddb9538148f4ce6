import type { AlertButton } from "vornix/core/platform-util";

/** What the phone and the installed app say of themselves. */
export interface SystemInformation {
  os: "ios" | "android";
  osVersion: string;
  /** Android's level of programming interfaces; 0 on iOS. */
  apiLevel: number;
  brand: string | null;
  modelId: string | null;
  applicationVersion: string | null;
  buildVersion: string | null;
}

/** The system's own alert, which stands above everything the app draws. */
export interface Alerts {
  /** Without buttons it has the system's default one; with buttons only they close it. */
  show(title: string, message: string, buttons?: AlertButton[]): void;
}
