import type {
  DecodedMenuCategory,
  DecodedMenuItem,
  DecodedMenuSubCategory,
  DecodedMenuSubSubCategory,
} from "vornix/features/menu/listing/decoded-menu";

interface RowPlace {
  key: string;
  categoryIndex: number;
}

/** A row of the menu: a heading, a link, or dishes. */
export type MenuRow = RowPlace &
  (
    | { kind: "category"; category: DecodedMenuCategory }
    | { kind: "page link" | "wine list link"; category: DecodedMenuCategory }
    | { kind: "sub-category"; subCategory: DecodedMenuSubCategory; parentSlug: string }
    | { kind: "sub-sub-category"; subSubCategory: DecodedMenuSubSubCategory; isFirst: boolean }
    | { kind: "dishes"; items: DecodedMenuItem[]; isInformation: boolean; isLast: boolean }
  );

type RowContent = MenuRow extends infer Row
  ? Row extends RowPlace
    ? Omit<Row, keyof RowPlace>
    : never
  : never;

interface RowRules {
  /** The greatest number of dishes in one row. */
  columns: number;
  /** The greatest number of information-only dishes in one row. */
  informationColumns: number;
  /** The code of the category that contains the link to the wine list. */
  wineListSlug?: string;
}

/** Splits the menu into rows, so that it needn't render all at once. */
export const rowsOfMenu = (categories: readonly DecodedMenuCategory[], rules: RowRules) =>
  categories.flatMap((category, categoryIndex) =>
    contentOf(category, rules).map(
      (row, index): MenuRow => ({ ...row, categoryIndex, key: `${category.code} ${index}` }),
    ),
  );

function contentOf(category: DecodedMenuCategory, rules: RowRules): RowContent[] {
  const { code, subCategories, externalLinkUrl, isSarvanMenuCategory } = category;
  const head: RowContent = { kind: "category", category };
  const dishes = (items: DecodedMenuItem[]) => linesOf(items, isSarvanMenuCategory, rules);
  if (!subCategories.length) return [head, ...dishes(category.items)];
  // Instead of its dishes, the category shows a link to its web page.
  if (externalLinkUrl) return [head, { kind: "page link", category }];
  return [
    head,
    ...(rules.wineListSlug === code ? [{ kind: "wine list link", category } as const] : []),
    ...subCategories.flatMap((subCategory): RowContent[] => {
      const { subSubCategories, items } = subCategory;
      return [
        { kind: "sub-category", subCategory, parentSlug: code },
        ...(subSubCategories?.length
          ? subSubCategories.flatMap((subSubCategory, index): RowContent[] => [
              ...(isSarvanMenuCategory
                ? []
                : [{ kind: "sub-sub-category", subSubCategory, isFirst: index === 0 } as const]),
              ...dishes(subSubCategory.items),
            ])
          : dishes(items)),
      ];
    }),
  ];
}

function linesOf(items: DecodedMenuItem[], isInformation: boolean, rules: RowRules): RowContent[] {
  const columns = isInformation ? rules.informationColumns : rules.columns;
  return Array.from({ length: Math.ceil(items.length / columns) }, (_, line) => {
    const end = (line + 1) * columns;
    const isLast = end >= items.length;
    return { kind: "dishes", items: items.slice(end - columns, end), isInformation, isLast };
  });
}
