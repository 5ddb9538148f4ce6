import { expect, it } from "vitest";
import { createInstance } from "../../api-services";
import type { MenuCategory } from "../../types/menu-types";
import { beerMenuFailed } from "./beer-menu";
import { parseMenuCategory } from "./menu-records";

const service = createInstance().Menu;

it.each([
  ["Soups & Salads", "soups-salads"],
  [" Crème Brûlée ", "creme-brulee"],
  ["/Beer  Specials: 3/4", "-beer-specials-3-4"],
])("creates a slug from %j", (name, slug) => expect(service.string_to_slug(name)).toBe(slug));

const product = (cal?: string, configs = {}) => ({
  id: "p1",
  slug: "steak",
  displayName: "Steak",
  nutrition: { cal },
  configs,
});

const nothing = null as never;

it("converts nested categories and their items, and ignores missing ones", () => {
  const mains: MenuCategory = {
    id: "1",
    displayName: "Main Dishes",
    media: { largeImage: { url: "large.png" }, smallImage: { url: "small.png" } },
    subCategories: [
      nothing,
      { id: "2", displayName: "Steaks", products: [nothing, product("1,020 cal")] },
    ],
  };
  const { menucategories, ...category } = parseMenuCategory(mains);
  expect(category).toMatchObject({
    slug: "main-dishes",
    imageURL: "large.png",
    mobileAppImageURL: "small.png",
    menu: undefined,
    isSarvanMenuCategory: false,
  });
  expect(menucategories?.[0]).toMatchObject({
    menucategories: null,
    menu: [{ slug: "steak/p1", breadCrumbSlug: "main-dishes/steaks", calories: "1,020 " }],
  });
});

it.each([
  [product("300"), { calories: "", isDineInOnly: true }],
  [product("", { isOnlineTogoSupported: true }), { calories: null, isDineInOnly: false }],
])("reads an item's calories, and whether it is sold to go", (item, expected) => {
  const menu = parseMenuCategory({ id: "1", displayName: "A", products: [item] }).menu;
  expect(menu?.[0]).toMatchObject(expected);
});

it("merges the sub-sections of a beer section into one list", () => {
  const beer = (id: string, abv?: number) => ({
    id,
    title: id,
    slug: id,
    fields: { style: "Lager", abv, origin: "Here" },
  });
  const section = {
    digital_display_name: "on-tap",
    header: "On tap",
    slug: "tap",
    items: [],
    subsections: [{ items: [beer("a", 5.5), [beer("b")]] }, {}, { items: [beer("c", 0)] }],
  };
  const menu = service.processSorvanMenu({ code: "taps", sections: [section] });
  expect(menu.menucategories).toEqual(service.processSorvanMenuSection([section], "beer"));
  const items = menu.menucategories?.[0].menu;
  expect(items).toEqual(service.getItemsfromSubSections(section, "beer/tap"));
  expect(items?.slice(0, 1)).toEqual(service.processSorvanMenuItems([beer("a", 5.5)], "beer/tap"));
  expect(items?.map(({ breadCrumbSlug, fields }) => [breadCrumbSlug, fields?.[1]])).toEqual([
    ["beer/tap", "ABV 5.5%"],
    ["beer/tap", "ABV Varies"],
    ["beer/tap", "ABV 0%"],
  ]);
  expect(beerMenuFailed.slug).toBe("beermenu");
});

it("lists what a restaurant has sold out", () => {
  expect(
    service.process86edItem({ "86editems": { skus: ["s1"] }, statusMessage: "Success" }),
  ).toEqual({
    modifiersMap: { s1: true },
    productsMap: {},
    skuIds: ["s1"],
    productIds: undefined,
    status: "Success",
  });
  expect(service.process86edItem({ "86editems": {} })).toBeNull();
});
