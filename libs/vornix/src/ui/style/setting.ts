import type { Breakpoint, Responsive } from "./style-types";
import type { Theme } from "./theme-types";

export type Platform = "ios" | "android" | "web";

/** The theme, platform and breakpoint for which styles are resolved. */
export interface Setting {
  theme: Required<Omit<Theme, "web" | "config">>;
  platform: Platform;
  breakpoint: Breakpoint;
  /** Whether a font face is available. */
  hasFontFace: (face: string) => boolean;
}

export const breakpoints: readonly Breakpoint[] = ["base", "sm", "md", "lg", "xl"];

const isRecord = (value: object) => breakpoints.some((name) => name in value);

/**
 * Returns the value of a responsive prop at a breakpoint. A breakpoint without a value has that of
 * the next narrower one.
 */
export function atBreakpoint<Value>(value: Responsive<Value>, breakpoint: Breakpoint) {
  if (typeof value !== "object" || value === null) return value as Value;
  const isList = Array.isArray(value);
  if (!isList && !isRecord(value)) return value as Value;
  for (let step = breakpoints.indexOf(breakpoint); step >= 0; step--) {
    const found = (value as Record<string, Value>)[isList ? step : breakpoints[step]];
    if (found !== undefined) return found;
  }
  return undefined;
}
