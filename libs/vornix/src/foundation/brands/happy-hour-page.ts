interface HourFormat {
  dayFormat: "FULL" | "SHORT";
  /** Between the first and the last day of a span. */
  separator: string;
  timeFormat: "FULL" | "SHORT";
}

/** One section of the web site's happy hour page; each type reads its own fields. */
export interface HappyHourSection {
  type: "HERO_BANNER" | "HEADING_BANNER" | "LOCATION_BANNER" | "CATEGORY" | "DISCLAIMER";
  template?: "COLUMN" | "ROW" | "VIRTUAL_CATEGORY_NAME";
  categoryID?: readonly string[];
  productConfig?: { showCal: boolean; showPrice: boolean; useDisclaimerStyle: boolean };
  format?: { HH: HourFormat; LNHH?: HourFormat };
}

const hours: HourFormat = { dayFormat: "SHORT", separator: "-", timeFormat: "SHORT" };

/** Drinks side by side, and below them what the kitchen serves with them. */
export const happyHourPage: readonly HappyHourSection[] = [
  { type: "HERO_BANNER" },
  { type: "LOCATION_BANNER", format: { HH: hours, LNHH: hours } },
  { type: "HEADING_BANNER" },
  {
    type: "CATEGORY",
    template: "COLUMN",
    categoryID: ["happy-hour-beer", "happy-hour-cocktails"],
    productConfig: { showCal: true, showPrice: true, useDisclaimerStyle: false },
  },
  { type: "CATEGORY", template: "VIRTUAL_CATEGORY_NAME" },
  { type: "CATEGORY", template: "ROW", categoryID: ["happy-hour-food"] },
  { type: "DISCLAIMER" },
];
