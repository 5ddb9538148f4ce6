import type { MenuCategoryRecord, MenuItemRecord } from "../../types/menu-types";

/** The outside menu of beers: a menu of sections, some with sections of their own. */

export interface BeerMenu {
  code: string;
  sections?: BeerSection[];
}

interface BeerSection {
  digital_display_name: string;
  header: string;
  slug: string;
  items?: Beer[];
  subsections?: { items?: Nested<Beer>[] }[];
}

export interface Beer {
  id: string;
  title: string;
  slug: string;
  description?: string;
  fields?: { style?: string; abv?: number | string; origin?: string };
}

type Nested<T> = T | Nested<T>[];

const withoutPictures = {
  imageURL: "",
  imageAltText: "",
  mobileBrowseImageURL: "",
  mobileBrowseImageAltText: "",
  mobileAppImageURL: "",
  legalDisclaimer: "",
  longDescription: "",
  isSarvanMenuCategory: true,
};

/** Takes the place of a menu that can't be had. */
export const beerMenuFailed: MenuCategoryRecord = {
  ...withoutPictures,
  id: "",
  name: "BEER",
  slug: "beermenu",
  longDescription: "Could not load beer menu at this moment.",
  menucategories: [],
  menu: [],
};

export const processSorvanMenu = (menu: BeerMenu): MenuCategoryRecord => ({
  ...withoutPictures,
  id: menu.code,
  name: "BEER",
  slug: "beer",
  menucategories: menu.sections?.map((section) => beerSection(section, "beer")),
});

const beerSection = (section: BeerSection, parentPath: string): MenuCategoryRecord => ({
  ...withoutPictures,
  id: section.digital_display_name,
  name: section.header,
  slug: section.slug,
  isToGo: false,
  menu: beersOf(section)?.map((beer) => beerItem(beer, `${parentPath}/${section.slug}`)),
});

/** A section's own beers, or else those of all its sub-sections. */
function beersOf({ items, subsections }: BeerSection): Beer[] | undefined {
  if (items?.length) return items;
  if (!subsections?.length) return undefined;
  const beers: unknown[] = subsections.map((subsection) => subsection.items ?? []);
  return beers.flat(Number.POSITIVE_INFINITY) as Beer[];
}

const beerItem = (beer: Beer, path: string): MenuItemRecord => ({
  id: beer.id,
  name: beer.title,
  slug: beer.slug,
  breadCrumbSlug: path,
  imageURL: "",
  imgAltText: "",
  mobileAppSmallImage: "",
  mobileAppLargeImage: "",
  longDescription: beer.description,
  price: 0,
  formattedPrice: "",
  priceList: [],
  displayMarketPrice: false,
  greyOut: false,
  calories: null,
  nutritionalFDAMessage: "",
  specialInfoIcons: [],
  dayPartInfo: [],
  isComplex: false,
  isDineInOnly: false,
  isSimpleProduct: false,
  isAlcohol: false,
  alcoholSubClassification: "",
  applicableOrderTypes: null,
  winePairingIds: [],
  keywords: [],
  fields: beer.fields && [beer.fields.style, strengthOf(beer.fields.abv), beer.fields.origin],
});

const strengthOf = (abv?: number | string) => `ABV ${abv || abv === 0 ? `${abv}%` : "Varies"}`;
