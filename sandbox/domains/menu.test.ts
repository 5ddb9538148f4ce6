import { describe, expect, it } from "vitest";
import { createInstance } from "vornix/api/api-services";
import type { MenuCategoryRecord } from "vornix/api/types/menu-types";
import { createSandbox } from "../sandbox";
import { brands, type ConceptCode } from "../world/brands";
import { dishId } from "../world/menu/catalogue";

const servicesOf = (brand: ConceptCode) => {
  const services = createInstance();
  createSandbox({ brand, now: "2026-05-01T16:00:00Z" }).connect().attach(services);
  services.Config.setConceptCode(brand);
  return services;
};

const itemsOf = (categories: MenuCategoryRecord[] | null | undefined): string[] =>
  (categories ?? [])
    .filter(({ isSarvanMenuCategory }) => !isSarvanMenuCategory)
    .flatMap(({ menu, menucategories }) => [
      ...(menu ?? []).map(({ id }) => id),
      ...itemsOf(menucategories),
    ]);

describe("the menus", () => {
  it("have 60 to 300 items, each with its details", async () => {
    for (const brand of Object.keys(brands) as ConceptCode[]) {
      const { Menu } = servicesOf(brand);
      const { subCategories } = await Menu.getMenu({ restaurantNum: brands[brand].firstNumber });
      const items = itemsOf(subCategories);
      expect([brand, items.length >= 60, items.length <= 300]).toEqual([brand, true, true]);
      expect(items.filter((id) => !/^prod\d+$/.test(id))).toEqual([]);
      const details = await Promise.all(
        items.map((id) => Menu.getMenuItemDetail(brands[brand].firstNumber, id, "APP")),
      );
      expect(details.every(({ skus }) => skus.length > 0)).toBe(true);
    }
  }, 30_000);

  it("nest options, and give each option an id with its whole path", async () => {
    const { Menu } = servicesOf("DZ");
    const steak = await Menu.getMenuItemDetail(2001, dishId("ribeye"), "APP");
    expect(steak.skus.map(({ price }) => price.value)).toEqual([35.99, 46.79, 55.78]);
    expect(JSON.stringify(steak)).toContain(
      "first-side.potatoes.potato-kind.baked.potato-top:bacon",
    );
  });

  it("contain Mallowmere's beers from its partner's service", async () => {
    const { subCategories } = await servicesOf("MQ").Menu.getMenu({ restaurantNum: 4001 });
    const beer = subCategories.find(({ slug }) => slug === "beer");
    expect(beer?.menucategories?.[0].menu?.[0].fields).toEqual(["Lager", "ABV 4.6%", "Here"]);
  });
});
