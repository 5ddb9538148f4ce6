/* The messages between `main.mts` and the scripts in the engine, one JSON object a line. */

export interface PhoneRequest {
  id: number;
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string; base64?: string };
  responseType?: string;
}

export interface PhoneResponse {
  id: number;
  url: string;
  status?: number;
  headers?: Record<string, string>;
  body?: string;
  failure?: string;
}

export interface Problem {
  kind: string;
  text: string;
  stack?: string;
}

export interface StepResult {
  failure?: string;
  /** False if the app was still busy at the time limit. */
  isQuiet: boolean;
  /** The texts and accessibility labels on the screen. */
  texts: string[];
}

export type FromPhone =
  | { request: PhoneRequest }
  | { problem: Problem }
  | { log: { level: string; text: string } }
  /** The name of a native module or method that has no stand-in. */
  | { missing: string }
  /** A URL that the app opens in a browser or another app. */
  | { opens: string }
  | { done: StepResult };

export type StepName = "start" | "link" | "tap" | "read";

export type ToPhone = { response: PhoneResponse } | { step: StepName; value: string };

export interface PhoneSettings {
  os: "android" | "ios";
  /** The app's public configuration, as JSON. */
  manifest: string;
  /** What the phone has stored before the start. */
  stored: Record<string, string>;
  /** By how many milliseconds the phone's clock is ahead of the computer's. */
  clockAhead: number;
}
