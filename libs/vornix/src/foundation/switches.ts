/**
 * Whether a setting of the servers' `configs` is on. Its text must read exactly "true": "TRUE",
 * "1" and a missing setting are off.
 */
export const isSwitchedOn = (setting: string | null | undefined): boolean => setting === "true";

/** Whether a setting has a value other than "false". */
export const isNotSwitchedOff = (setting: string | boolean | null | undefined): boolean =>
  Boolean(setting) && setting !== "false";
