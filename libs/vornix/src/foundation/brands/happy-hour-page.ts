export interface HoursFormat {
  dayFormat: "FULL" | "SHORT";
  /** The text between the first and the last day of a range, as in "Mon-Fri". */
  separator: string;
  timeFormat: "FULL" | "SHORT";
}

/** A section of the web site's happy hour page. */
export type HappyHourSection =
  | { type: "HERO_BANNER" | "HEADING_BANNER" | "DISCLAIMER" | "LATE_NIGHT_HH" }
  | LocationSection
  | CategorySection
  | ImageSection;

export interface LocationSection {
  type: "LOCATION_BANNER";
  /** Happy hours (HH) and late-night happy hours (LNHH) show only if they have a format. */
  format: { HH?: HoursFormat; LNHH?: HoursFormat };
}

export interface CategorySection {
  type: "CATEGORY";
  template: "COLUMN" | "ROW" | "VIRTUAL_CATEGORY_NAME" | "IMAGE_LEFT_COLUMN_LAYOUT";
  categoryID?: readonly string[];
  /** Only the template "COLUMN" reads this. */
  productConfig?: { showCal?: boolean; showPrice?: boolean; useDisclaimerStyle?: boolean };
}

/** A decorative picture over the page. */
export interface ImageSection {
  type: "STICKY_IMAGE";
  imageDetails: {
    desktopFileName: string;
    /** Shown in narrow windows. */
    mobileFileName: string;
    imageHeight: string;
    imageWidth: string;
  };
  align: "LEFT" | "RIGHT" | "CENTER";
}

const hours: HoursFormat = { dayFormat: "SHORT", separator: "-", timeFormat: "SHORT" };

export const happyHourPage: readonly HappyHourSection[] = [
  { type: "HERO_BANNER" },
  { type: "LOCATION_BANNER", format: { HH: hours, LNHH: hours } },
  { type: "HEADING_BANNER" },
  { type: "CATEGORY", template: "VIRTUAL_CATEGORY_NAME" },
  {
    type: "CATEGORY",
    template: "COLUMN",
    categoryID: ["happy-hour-cocktails", "happy-hour-wine"],
    productConfig: { showCal: true, showPrice: true, useDisclaimerStyle: false },
  },
  { type: "CATEGORY", template: "ROW", categoryID: ["happy-hour-food"] },
  { type: "DISCLAIMER" },
];
