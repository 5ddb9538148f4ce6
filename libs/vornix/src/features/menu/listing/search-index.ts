import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Menu, MenuCategoryRecord, MenuItemRecord } from "vornix/api/types/menu-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import { readEach } from "vornix/foundation/lists";
import { describeItem } from "./item-description";
import { areImagesSupported, itemImage } from "./menu-images";

type CopiedField = "id" | "name" | "imageURL" | "slug" | "breadCrumbSlug" | "imgAltText";

/** A dish in the index of the menu's search. */
export interface MenuSearchEntry extends Pick<MenuItemRecord, CopiedField> {
  price: number;
  /** The path of the dish's categories, such as "Soups & Salads > Soups". */
  category: string;
  description: string;
  /** The description in lower case, without the words that the settings exclude. */
  searchableDesc: string;
  keywords: string[];
  isImageSupported: boolean;
  /** A number that increases in the menu's order. */
  positionalIndex: number;
}

/** Additional keywords of dishes with a badge, by the badge's code. */
const badgeKeywords: Readonly<Record<string, string | undefined>> = {
  GS: "# Gluten Free",
  NI: "# New",
};

/**
 * Creates an entry for each dish in each of its categories. Leaves out the happy hour if the brand
 * has a web page about it.
 */
export function indexMenu(
  menu: Menu | null | undefined,
  attributes: AppAttributes | null | undefined,
  firstPosition: number,
): MenuSearchEntry[] {
  const isImageSupported = areImagesSupported(attributes);
  const excluded = excludedWords(attributes?.configs.excludedMenuSearchKeywords);
  const rules = new BrandRules(attributes?.currentConceptCode);
  const places = (menu?.subCategories ?? [])
    .filter(({ slug }) => slug !== "happy-hour" || !rules.externalLinkUrl(slug))
    .flatMap((category) => itemsWithPath(category));
  return readEach(places, ({ item, category }, index) => {
    const description = describeItem(item.longDescription);
    return {
      id: item.id,
      name: item.name,
      price: item.price ?? 0,
      category,
      imageURL: itemImage(item, attributes),
      description,
      keywords: keywordsOf(item),
      isImageSupported,
      slug: item.slug,
      breadCrumbSlug: item.breadCrumbSlug,
      imgAltText: item.imgAltText,
      positionalIndex: firstPosition + index,
      searchableDesc: excluded.reduce(
        (text, word) => text.replace(word, ""),
        description.toLowerCase(),
      ),
    };
  });
}

/** Returns the text that the search looks through. */
export const searchableText = ({ name, searchableDesc, keywords }: MenuSearchEntry): string =>
  [name, ...(searchableDesc ? [searchableDesc] : []), ...keywords].join(" # ").toLowerCase();

function itemsWithPath(
  { name, menu, menucategories }: MenuCategoryRecord,
  parent?: string,
): { item: MenuItemRecord; category: string }[] {
  const category = parent ? `${parent} > ${name}` : name;
  return [
    ...(menu ?? []).map((item) => ({ item, category })),
    ...(menucategories ?? []).flatMap((child) => itemsWithPath(child, category)),
  ];
}

const keywordsOf = ({ keywords, specialInfoIcons }: MenuItemRecord): string[] => [
  ...(keywords ?? []),
  ...(specialInfoIcons ?? []).flatMap(({ code }) => badgeKeywords[code ?? ""] ?? []),
];

/** Parses the setting's comma-separated patterns, and skips invalid ones. */
const excludedWords = (setting: string | undefined): RegExp[] =>
  (setting ?? "").split(",").flatMap((word) => {
    try {
      return word.trim() ? new RegExp(word.trim().toLowerCase(), "g") : [];
    } catch {
      return [];
    }
  });
