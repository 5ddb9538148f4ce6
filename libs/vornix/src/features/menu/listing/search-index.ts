import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Menu, MenuCategoryRecord, MenuItemRecord } from "vornix/api/types/menu-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import { readEach } from "vornix/foundation/lists";
import { describeItem } from "./item-description";
import { areImagesSupported, itemImage } from "./menu-images";

type CopiedField = "id" | "name" | "imageURL" | "slug" | "breadCrumbSlug" | "imgAltText";

/** An item as the menu search knows it. */
export interface MenuSearchEntry extends Pick<MenuItemRecord, CopiedField> {
  price: number;
  /** "Soups & Salads > Soups" */
  category: string;
  description: string;
  /** The description in lower case, without the words that would find too much. */
  searchableDesc: string;
  keywords: string[];
  isImageSupported: boolean;
  /** The item's place in the menu. */
  positionalIndex: number;
}

/** What guests type to find the items that carry a badge. */
const badgeKeywords: Readonly<Record<string, string | undefined>> = {
  GS: "# Gluten Free",
  NI: "# New",
};

/** Makes an entry of each item in each place of the menu; places count from the given one. */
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

/** What a search text is looked for in. */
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

/** The setting holds patterns between commas; one that is no pattern is passed over. */
const excludedWords = (setting: string | undefined): RegExp[] =>
  (setting ?? "").split(",").flatMap((word) => {
    try {
      return word.trim() ? new RegExp(word.trim().toLowerCase(), "g") : [];
    } catch {
      return [];
    }
  });
