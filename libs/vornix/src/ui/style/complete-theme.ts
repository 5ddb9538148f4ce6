import { joinTables } from "vornix/foundation/join-tables";
import { kitTheme } from "./kit-theme";
import type { Platform, Setting } from "./setting";
import type { Theme } from "./theme-types";

type Table = Readonly<Record<string, unknown>>;

const isTable = (value: unknown): value is Table => typeof value === "object" && value !== null;

/** Merges a theme's sections over another's. A scale keeps the steps that the upper theme lacks. */
export function mergeSections(lower: Table, upper: Table): Table {
  const merged: Record<string, unknown> = joinTables(lower, upper);
  for (const name in lower) {
    const [below, value] = [lower[name], upper[name]];
    if (value === undefined) merged[name] = below;
    else if (isTable(value) && isTable(below)) merged[name] = mergeSections(below, value);
  }
  return merged;
}

/** Completes a theme with the values of the kit's own theme. */
export function completeTheme(theme: Theme, platform: Platform): Setting["theme"] {
  const { web, components = {}, shadows, ...sections } = theme;
  const complete = mergeSections(
    mergeSections(kitTheme, sections),
    (platform === "web" && web) || {},
  );
  return {
    ...(complete as unknown as Setting["theme"]),
    components,
    // A shadow replaces the kit's shadow of that name as a whole.
    shadows: { ...kitTheme.shadows, ...shadows },
  };
}
