import { completeTheme } from "vornix/ui/style/complete-theme";
import type { Setting } from "vornix/ui/style/setting";
import { styleKeys } from "vornix/ui/style/style-keys";
import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps, Theme } from "vornix/ui/style/theme-types";
import { readValue } from "vornix/ui/style/values";

/** The props for variants that are functions. */
export const propSets: SlotProps[] = [
  {},
  {
    disabled: true,
    isDisabled: true,
    isActive: true,
    selected: true,
    selectedDay: true,
    isUnavailable: true,
    viewCheckError: true,
    isMandatory: true,
    inOrderDetails: true,
    isLoggedIn: true,
    isDefaultExpanded: true,
    isMobile: true,
    isLongText: true,
    fromAllLocations: true,
    isLocationSearch: true,
    isFromLocationSearchPage: true,
    radiusValue: 12,
    addButtonText: "ADD TO ORDER",
  },
];

/** Returns the styles in a record that the UI kit can't resolve, such as an unknown colour. */
function unreadable(record: StyleRecord, setting: Setting, path: string): string[] {
  return Object.entries(record).flatMap(([name, value]) => {
    if (name.startsWith("_")) {
      const there = name === "_web" ? ({ ...setting, platform: "web" } as const) : setting;
      return unreadable(value, there, `${path}.${name}`);
    }
    const key = styleKeys[name];
    const isSet = value !== undefined && value !== false && value !== null;
    if (!key || key.kind === "css" || !isSet) return [];
    const widest = { ...setting, breakpoint: "xl" } as const;
    return readValue(key.kind, value, widest, key.sets[0]) === undefined
      ? [`${path}.${name}: ${JSON.stringify(value)}`]
      : [];
  });
}

/** Returns the styles in a theme that the UI kit can't resolve. */
export function unreadableStyles(theme: Theme, platform: Setting["platform"]) {
  const setting: Setting = {
    theme: completeTheme(theme, platform),
    platform,
    breakpoint: "base",
    hasFontFace: () => true,
  };
  return Object.entries(theme.components ?? {}).flatMap(
    ([kind, { baseStyle, sizes, variants }]) => [
      ...unreadable(baseStyle ?? {}, setting, kind),
      ...Object.entries(sizes ?? {}).flatMap(([name, size]) =>
        unreadable(size, setting, `${kind} ${name}`),
      ),
      ...Object.entries(variants ?? {}).flatMap(([name, slot]) => {
        const records =
          typeof slot === "function" ? propSets.map(slot) : typeof slot === "object" ? [slot] : [];
        return records.flatMap((record) => unreadable(record, setting, `${kind}.${name}`));
      }),
    ],
  );
}
