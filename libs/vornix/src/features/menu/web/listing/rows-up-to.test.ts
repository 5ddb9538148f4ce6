import { expect, test } from "vitest";
import { rowsOfMenu } from "../../browse/listing/menu-rows";
import type { DecodedMenuCategory } from "../../listing/decoded-menu";
import { rowsUpTo } from "./rows-up-to";

const section = (code: string, count: number) => ({
  code,
  items: Array.from({ length: count }, (_, index) => ({ id: `${code} ${index}` })),
  subCategories: [],
});
const menu = [
  section("lunch", 40),
  { ...section("drinks", 0), subCategories: [section("beer", 8), section("wine", 2)] },
  section("sides", 40),
] as unknown as DecodedMenuCategory[];
const rows = rowsOfMenu(menu, { columns: 2, informationColumns: 1 });

test.each([
  ["the top of the page", "", "lunch", 1],
  ["the first category", "lunch", "lunch", 1],
  ["a category that doesn't exist", "brunch", "lunch", 1],
  ["a later category", "sides", "sides", 3],
  ["a subcategory", "drinks/wine", "sides", 2],
  ["a subcategory that doesn't exist", "drinks/cider", "beer", 3],
])("the rendered rows fill the window at %s", (_, place, last, lines) => {
  const drawn = rows.slice(0, rowsUpTo(rows, place));
  const dishes = drawn.flatMap((row) => (row.kind === "dishes" ? [row.items[0].id] : []));
  expect(dishes.filter((id) => id.startsWith(last))).toHaveLength(lines);
  expect(drawn.at(-1)).toMatchObject({ kind: "dishes", items: [{ id: dishes.at(-1) }, {}] });
  expect(dishes.at(-1)).toContain(last);
});

test("near the end of the menu, all rows are rendered", () => {
  expect(rowsUpTo(rows.slice(0, -18), "drinks/wine")).toBe(rows.length - 18);
});
