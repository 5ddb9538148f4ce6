import { expect, test } from "vitest";
import type { DecodedMenuCategory } from "vornix/features/menu/listing/decoded-menu";
import { type MenuRow, rowsOfMenu } from "./menu-rows";

const dishes = (...ids: string[]) => ids.map((id) => ({ id }));
const section = (code: string, ...ids: string[]) => ({ code, name: code, items: dishes(...ids) });
const category = (code: string, more: object) =>
  ({ ...section(code), subCategories: [], ...more }) as unknown as DecodedMenuCategory;

function describe(row: MenuRow) {
  if (row.kind === "dishes") return row.items.map(({ id }) => id).join(" ");
  if (row.kind === "sub-category") return `# ${row.subCategory.name}`;
  if (row.kind === "sub-sub-category") return `## ${row.subSubCategory.name}`;
  return `${row.kind} ${row.category.name}`;
}

const soups = section("soups", "minestrone");
const drinks = {
  ...section("drinks", "hidden"),
  subSubCategories: [section("beer", "ale", "lager", "stout"), section("wine", "red")],
};

test.each([
  ["its dishes in rows of two", { items: dishes("a", "b", "c") }, ["a b", "c"]],
  [
    "the dishes of its lowest subcategories only",
    { items: dishes("hidden"), subCategories: [soups, drinks] },
    ["# soups", "minestrone", "# drinks", "## beer", "ale lager", "stout", "## wine", "red"],
  ],
  [
    "a link to the web site instead of its subcategories",
    { externalLinkUrl: "/happy", subCategories: [soups] },
    ["page link menu"],
  ],
  [
    "its dishes, not the link, if it has no subcategories",
    { externalLinkUrl: "/x", items: dishes("a") },
    ["a"],
  ],
  [
    "information-only dishes in one column, without third-level headings",
    { isSarvanMenuCategory: true, subCategories: [drinks] },
    ["# drinks", "ale", "lager", "stout", "red"],
  ],
])("a category shows %s", (_, more, expected) => {
  const rows = rowsOfMenu([category("menu", more)], { columns: 2, informationColumns: 1 });
  expect(rows.map(describe)).toEqual(["category menu", ...expected]);
});

test("the wine category links to the wine list, and each row has its category's index", () => {
  const menu = [
    category("food", { items: dishes("a") }),
    category("wine", { subCategories: [soups] }),
  ];
  const rules = { columns: 2, informationColumns: 1, wineListSlug: "wine" };
  const rows = rowsOfMenu(menu, rules);
  expect(rows.map(describe)[3]).toBe("wine list link wine");
  expect(rows.map(({ categoryIndex }) => categoryIndex)).toEqual([0, 0, 1, 1, 1, 1]);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
});
