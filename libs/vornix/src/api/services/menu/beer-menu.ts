import type { MenuCategoryRecord, MenuItemRecord } from "../../types/menu-types";

/* The beer menu of an outside service. It has sections, some with sub-sections. */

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

/** Shown if the beer menu can't be loaded. */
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
  menucategories: beerSections(menu.sections, "beer"),
});

/** Converts sections to categories. A section without beers gets those of its sub-sections. */
export const beerSections = (sections: BeerSection[] | undefined, parentPath: string) =>
  sections?.map((section): MenuCategoryRecord => {
    const path = `${parentPath}/${section.slug}`;
    return {
      ...withoutPictures,
      id: section.digital_display_name,
      name: section.header,
      slug: section.slug,
      isToGo: false,
      menu: section.items?.length
        ? beerItems(section.items, path)
        : beersOfSubSections(section, path),
    };
  });

export function beersOfSubSections({ subsections }: BeerSection, path: string) {
  if (!subsections?.length) return undefined;
  const beers: unknown[] = subsections.map((subsection) => subsection.items ?? []);
  return beerItems(beers.flat(Number.POSITIVE_INFINITY) as Beer[], path);
}

export const beerItems = (beers: Beer[] | undefined, path: string) =>
  beers?.map((beer) => beerItem(beer, path));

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
