import { readJson } from "vornix/foundation/guards/read-json";

/** Kinds of pages about private dining. A page of the site's list belongs to the kind it contains. */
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

/** What a restaurant has to download. */
export const RestDocumentsType = {
  SampleMenu: "Sample-Menu",
  FloorPlan: "Floor-Plan",
  PrintBrochure: "Print-Brochure",
} as const;

/** A page about private dining, as the site's settings list them. */
export interface PrivateDiningPage {
  /** "Sample Menus" lies under "sample-menus". */
  pageType: string;
  /** What its tab says. */
  pageName: string;
  /** `contentIds` name the texts that the services have for it. */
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

/** The pages of a brand. Some restaurants show their rooms on two more, next to the first. */
export function pagesOf(setting: string | undefined, showsRooms: boolean): PrivateDiningPage[] {
  const pages = readJson(setting, isSetting)?.privatedining;
  if (!pages) return usualPages;
  return showsRooms ? [...pages.slice(0, 1), gallery, floorPlan, ...pages.slice(1)] : pages;
}
