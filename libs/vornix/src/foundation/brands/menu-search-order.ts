import { MenuSearchSortingType } from "./rule-row";

export interface MenuSearchItem {
  name: string;
  description?: string | null;
  keywords?: readonly string[] | null;
  /** A number that increases in the menu's order. */
  positionalIndex: number;
  price: number;
}

/** Sorts search results in the brand's order. `keyword` must be in lower case. */
export function sortMenuSearchResults<T extends MenuSearchItem>(
  items: T[],
  keyword: string,
  order?: MenuSearchSortingType,
): T[] {
  switch (order) {
    case MenuSearchSortingType.SORT_NATURAL:
      return items.sort((a, b) => a.positionalIndex - b.positionalIndex);
    case MenuSearchSortingType.SORT_TITLE_ALPHABETICALLY:
      return items.sort((a, b) => compareNames(a, b) || b.price - a.price);
    default:
      return items
        .map((item) => ({ ...item, rank: rankOf(item, keyword) }))
        .sort((a, b) => b.rank - a.rank);
  }
}

function compareNames(a: MenuSearchItem, b: MenuSearchItem): number {
  const [first, second] = [a.name.toLowerCase(), b.name.toLowerCase()];
  if (first === second) return 0;
  return first < second ? -1 : 1;
}

/** A match counts most in the name, less in the description, and least in the keywords. */
function rankOf({ name, description, keywords }: MenuSearchItem, keyword: string): number {
  const earliness = (text: string) => {
    const position = text.toLowerCase().indexOf(keyword);
    return position < 0 ? 0 : 250 - position;
  };
  const words = keywords ?? [];
  const index = words.findIndex((word) => word.toLowerCase().includes(keyword));
  const keywordRank = index < 0 ? 0 : words.length - index;
  return 10000 * earliness(name) + 100 * earliness(description ?? "") + keywordRank;
}
