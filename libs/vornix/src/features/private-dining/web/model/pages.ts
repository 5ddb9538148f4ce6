import { readJson } from "vornix/foundation/guards/read-json";

/**
 * Kinds of pages about private dining. Each value is a lower-case part of the page's `pageType`,
 * such as "plan" for "Floor-Plans".
 */
export const PDPageType = {
  Home: "home",
  Gallery: "gallery",
  Plan: "plan",
  Amenities: "amenities",
  Menu: "menu",
  Bridal: "bridal",
  Customize: "customize",
  Corporate: "corporate",
  Celebrations: "celebrations",
} as const;
export type PDPageType = (typeof PDPageType)[keyof typeof PDPageType];

/** The types of a restaurant's documents. */
export const RestDocumentsType = {
  SampleMenu: "Sample-Menu",
  FloorPlan: "Floor-Plan",
  PrintBrochure: "Print-Brochure",
} as const;

/** A page about private dining, as in the site's settings. */
export interface PrivateDiningPage {
  /** The path is made from this type: "Sample Menus" becomes "sample-menus". */
  pageType: string;
  /** The label of the page's tab. */
  pageName: string;
  /** `contentIds` are the ids of the page's texts on the server. */
  content?: { channelType?: string; contentIds?: string[] };
}

const page = (pageType: string, contentIds: string[], pageName = pageType): PrivateDiningPage => ({
  pageType,
  pageName,
  content: { channelType: "WEB", contentIds },
});

const gallery = page("Gallery", ["galleryContent"]);
const floorPlan = page("Floor-Plans", ["floorPlanContent"], "Floor Plan");

const usualPages = [
  page("Home", ["privatediningHomeContent"]),
  gallery,
  floorPlan,
  page("Amenities", ["amenitiesContent"]),
  page("Sample Menus", ["sampleMenusContent"]),
  page("Make a Request", []),
];

const isSetting = (value: unknown): value is { privatedining: PrivateDiningPage[] } =>
  Array.isArray((value as { privatedining?: unknown }).privatedining);

/**
 * Returns the pages in the setting, to which `showsRooms` adds the gallery and the floor plan.
 * Without a setting, returns the usual pages.
 */
export function pagesOf(setting: string | undefined, showsRooms: boolean): PrivateDiningPage[] {
  const pages = readJson(setting, isSetting)?.privatedining;
  if (!pages) return usualPages;
  return showsRooms ? [...pages.slice(0, 1), gallery, floorPlan, ...pages.slice(1)] : pages;
}
