import type { Breakpoint, Responsive } from "./style-types";
import type { Theme } from "./theme-types";

export type Platform = "ios" | "android" | "web";

/** The theme, platform and breakpoint for which styles are resolved. */
export interface Setting {
  theme: Required<Omit<Theme, "web" | "config">>;
  platform: Platform;
  breakpoint: Breakpoint;
  /** Whether a font face is loaded. */
  hasFace: (face: string) => boolean;
}

export const breakpoints: readonly Breakpoint[] = ["base", "sm", "md", "lg", "xl"];

const isRecord = (value: object) => breakpoints.some((name) => name in value);

/** Returns a responsive value at a breakpoint: that of the widest one at or below it. */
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
