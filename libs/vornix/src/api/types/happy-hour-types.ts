import type { ContactDetail, HoursInfo } from "./restaurant-types";

export const IHappyHourPropertyTemplate = {
  COLUMN: "COLUMN",
  ROW: "ROW",
  IMAGE_LEFT_COLUMN_LAYOUT: "IMAGE_LEFT_COLUMN_LAYOUT",
  VIRTUAL_CATEGORY_NAME: "VIRTUAL_CATEGORY_NAME",
} as const;

export const IHappyHourPropertyType = {
  HERO_BANNER: "HERO_BANNER",
  HEADING_BANNER: "HEADING_BANNER",
  LOCATION_BANNER: "LOCATION_BANNER",
  CATEGORY: "CATEGORY",
  LATE_NIGHT_HH: "LATE_NIGHT_HH",
  DISCLAIMER: "DISCLAIMER",
  STICKY_IMAGE: "STICKY_IMAGE",
} as const;

export const IHappyHourPropertyAlign = { LEFT: "LEFT", RIGHT: "RIGHT", CENTER: "CENTER" } as const;

export const IHappyHourDayTimeFormat = { FULL: "FULL", SHORT: "SHORT" } as const;

export const IHappyHourHourCode = { HH: "HH", LNHH: "LNHH" } as const;

export interface HappyHourProduct {
  displayName: string;
  calorie?: string;
  price?: string;
  description?: string;
  smallImageUrl?: string;
  largeImageUrl?: string;
}

export interface HappyHourCategory {
  id: string;
  /** A leading "$" is rendered separately. */
  displayName?: string;
  description?: string;
  legalDisclaimer?: string;
  products?: HappyHourProduct[];
}

/** The content of the happy hour page. Some texts are HTML. */
export interface HappyHourDetails {
  header?: { smallImageUrl?: string; largeImageUrl?: string; headerText?: string };
  locationDetail?: {
    restaurantName?: string;
    restaurantHours?: HoursInfo[];
    contactDetail?: ContactDetail;
  };
  bodyHeaderText?: string;
  categories?: HappyHourCategory[];
  virtualCategoryName?: string;
  disclaimer?: { footerAdditionalDisclaimer?: string; legalDisclaimer?: string };
}
