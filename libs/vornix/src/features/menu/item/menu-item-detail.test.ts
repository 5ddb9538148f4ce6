/*
 * Checks the tree of choices below a dish by building small dishes, setting `selected` on sizes
 * and options, and reading the results back from the tree. The groups cover which choices are made
 * initially, how choices replace, keep or clear each other, when a missing choice becomes an
 * error, and which display variant each node gets. Nearly all tests with options go through
 * `oneSize`, which spares them from choosing a size first. The variant tests also depend on the
 * brand code, which is shared state and has to be reset after each of them.
 */
import { afterEach, describe, expect, it, test } from "vitest";
import ApiServices from "vornix/api/api-services";
import { MenuItemDetail } from "./menu-item-detail";
import { dish, group, option, size } from "./testing/dish";

/** Creates a dish with a single size, so that tests can find options by their id alone. */
const oneSize = (...groups: Parameters<typeof size>[2] & object) => {
  // The price of 10 is the base for the totals that tests expect. The constructor selects this
  // size because it is the only one.
  const item = new MenuItemDetail(dish([size("regular", 10, groups)]));
  const regular = item.selectedSKU;
  if (!regular) throw new Error("The only size is selected from the start");
  const find = (id: string) => {
    // Throwing here makes a mistyped id fail at the lookup instead of at a later expectation.
    const found = regular.findConfigOptionBySelectedId(id);
    if (!found) throw new Error(`No option ${id}`);
    return found;
  };
  return {
    item,
    regular,
    find,
    // Returns the ids after the change, so a test can make a choice and check its effect on the
    // whole size in one expression.
    choose: (id: string, isSelected = true) => {
      find(id).selected = isSelected;
      return regular.selectedIds;
    },
  };
};

describe("sizes", () => {
  // Each row gives the prices by size id, the default size and the size expected to be selected.
  // In the last row `c` is the default but has price 0, so it is dropped. That leaves `a` and `b`,
  // and neither is picked.
  test.each([
    ["the default one", { a: 8, b: 9 }, "b", "b"],
    ["the only one with a price", { a: 8, b: 0, c: undefined }, undefined, "a"],
    ["the only one with a price, if the default has none", { a: 8, b: 0 }, "b", "a"],
    ["none of several without a default", { a: 8, b: 9 }, undefined, undefined],
    ["none of several, if the default has no price", { a: 8, b: 9, c: 0 }, "c", undefined],
  ])("are selected initially: %s", (_, prices, defaultSelectedSku, selected) => {
    const sizes = Object.entries(prices).map(([id, price]) => size(id, price));
    const item = new MenuItemDetail(dish(sizes, { configs: { defaultSelectedSku } }));
    expect(item.selectedSKU?.optionId).toBe(selected);
    // No selected size is invalid right away, without a call of `markDirty`.
    expect(item.isInValid).toBe(selected === undefined);
    // 9.99 is the price of the dish itself, which stands in while no size is selected.
    expect(item.itemTotalPrice).toBe(item.selectedSKU?.price ?? 9.99);
    // Holds in every row, because sizes without a price are counted here too.
    expect(item.isMultiSku).toBe(true);
  });

  it("clear the options of the previous size when selected, and keep their own", () => {
    const sides = [group("side", "many", ["fries", "corn"]), group("bread", "required", ["bun"])];
    const item = new MenuItemDetail(dish([size("small", 8, sides), size("large", 9, sides)]));
    const [small, large] = item.options;
    // `bun` is the only option of a mandatory group, so selecting the size also selects it.
    // `fries` has to be chosen by hand.
    small.selected = true;
    const fries = small.findConfigOptionById("fries");
    if (fries) fries.selected = true;
    // Selecting the current size a second time must not lose `fries`, because only the other sizes
    // are cleared.
    small.selected = true;
    expect(small.selectedIds).toEqual(["fries", "bun"]);
    large.selected = true;
    expect(item.selectedSKU).toBe(large);
    // `fries` is looked up in `small`, so its own flag shows that the old size was really cleared
    // and not just hidden. `large` starts with its forced `bun` alone.
    expect([small.selectedIds, large.selectedIds, fries?.selected]).toEqual([[], ["bun"], false]);
  });

  it("have all their defaults when selected again, also below a forced option", () => {
    const dips = group("dip", "required", ["ranch", "salsa"], {
      defaultSelectedConfigOption: "ranch",
    });
    // `chips` is forced as the only option of its group, and `ranch` is a default one level lower.
    const snack = [group("snack", "required", [option("chips", { groups: [dips] })])];
    const item = new MenuItemDetail(dish([size("small", 8, snack), size("large", 9, snack)]));
    const [small, large] = item.options;
    // Selecting `large` clears `small`. Going back must therefore restore the defaults through
    // `chips` down to `ranch`.
    for (const one of [small, large, small]) one.selected = true;
    expect(small.selectedIds).toEqual(["chips", "ranch"]);
  });
});

describe("options", () => {
  // `soup` needs a choice between two kinds and has no default, so choosing it adds nothing more.
  // `salad` has a single mandatory dressing, so choosing it brings `vinaigrette` along.
  const soup = option("soup", { groups: [group("soup-kind", "required", ["lentil", "tomato"])] });
  const salad = option("salad", { groups: [group("dressing", "required", ["vinaigrette"])] });

  it("are listed directly before the selected options below them", () => {
    const { choose } = oneSize(
      group("starter", "one", [soup, salad]),
      group("sauce", "many", ["oil", "pesto"]),
    );
    // `oil` is chosen first but comes last in the result: the order follows the menu, not the
    // order of the clicks.
    choose("oil");
    choose("soup");
    expect(choose("tomato")).toEqual(["soup", "tomato", "oil"]);
    expect(choose("pesto")).toEqual(["soup", "tomato", "oil", "pesto"]);
  });

  it("options of a single-choice group replace each other, and clear the choices below", () => {
    const { choose, find } = oneSize(group("starter", "one", [soup, salad]));
    choose("soup");
    choose("lentil");
    // `salad` pushes out `soup` together with `lentil`, so the return to `soup` below starts
    // without a kind.
    expect(choose("salad")).toEqual(["salad", "vinaigrette"]);
    expect(choose("soup")).toEqual(["soup"]);
    // A forced option stays selected, but doesn't count while its parent is deselected.
    expect(find("vinaigrette").selected).toBe(true);
  });

  it("keep the choices below them while they are deselected", () => {
    const { choose } = oneSize(group("starter", "one", [soup, salad]));
    choose("soup");
    choose("lentil");
    // Deselecting `soup` directly differs from replacing it: `lentil` drops out of the ids but
    // stays marked, so it counts again once `soup` is back.
    expect(choose("soup", false)).toEqual([]);
    expect(choose("soup")).toEqual(["soup", "lentil"]);
  });

  it("can't be deselected if they are the only one of a mandatory group", () => {
    const { choose } = oneSize(
      group("one", "required", ["a"]),
      group("two", "required", ["b", "c"]),
    );
    choose("b");
    // Deselecting `a` has no effect, as its mandatory group offers nothing else. `b` has an
    // alternative and may go, which leaves its group without a choice.
    expect(choose("a", false)).toEqual(["a", "b"]);
    expect(choose("b", false)).toEqual(["a"]);
  });

  test.each([
    ["the default one", ["a", "b"], "b", ["b"]],
    ["the only one", ["a"], undefined, ["a"]],
    ["none, if the default doesn't exist", ["a"], "z", []],
  ])(
    "of a mandatory group are selected initially: %s",
    (_, options, defaultSelectedConfigOption, chosen) => {
      // In the last row the default names an option that isn't there, and the single option is
      // then not selected either. Sizes behave differently: there an unknown default falls back to
      // the only size.
      const { regular } = oneSize(group("g", "required", options, { defaultSelectedConfigOption }));
      expect(regular.selectedIds).toEqual(chosen);
    },
  );

  it("add up their prices without rounding errors, and ignore negative ones", () => {
    const { regular, choose } = oneSize(
      group("extras", "many", [
        option("bacon", { price: 0.1 }),
        option("egg", { price: 0.2 }),
        option("no-bun", { price: -1 }),
        option("salt", { price: 0 }),
        "pepper",
      ]),
    );
    for (const id of ["bacon", "egg", "no-bun", "salt", "pepper"]) choose(id);
    // Plain addition of 0.1 and 0.2 gives 0.30000000000000004, so this exact comparison fails
    // without rounding. `no-bun` counts as 0 instead of -1, and `pepper` has no price.
    expect(regular.selectedConfigOptionsPrice).toBe(0.3);
    // The size's price of 10 plus 0.3 for the options.
    expect(regular.itemTotalPrice).toBe(10.3);
  });

  it("can be found with the path that contains them", () => {
    const { item, regular } = oneSize(
      group("starter", "one", [soup, salad]),
      group("empty", "one", []),
    );
    const way = item.findSelectionTreeForOptionBySelectedId("tomato");
    // The path starts with the size and names options only. The group `starter` lies on the way
    // but isn't part of it.
    expect(way.map(({ optionId }) => optionId)).toEqual(["regular", "soup", "tomato"]);
    expect(item.findSelectionTreeForOptionBySelectedId("nothing")).toEqual([]);
    // The size is the root of the search, not one of the options that can be found.
    expect(regular.findConfigOptionById("regular")).toBeNull();
    // The group `empty` is missing because it has no options.
    expect(regular.options?.map(({ optionId }) => optionId)).toEqual(["starter"]);
  });
});

describe("a missing choice", () => {
  const toppings = group("toppings", "required", ["chives", "bacon"]);
  // Both groups are mandatory without a default, so an error can arise on two levels: at the side,
  // and at the toppings once `potato` is chosen.
  const sides = group("side", "required", [option("potato", { groups: [toppings] }), "corn"]);

  it("is an error only after markDirty", () => {
    const { item, choose, find } = oneSize(sides);
    expect(item.isInValid).toBe(false);
    item.markDirty();
    expect(item.isInValid).toBe(true);
    choose("potato");
    // `potato` fills the side group. Its own missing topping isn't an error yet, because it was
    // chosen after `markDirty`.
    expect([item.isInValid, find("potato").isInValid]).toEqual([false, false]);
    item.markDirty();
    // The second call reaches the toppings. The error shows on `potato`, while the dish itself
    // stays valid, so deeper errors have to be looked for along the chosen options.
    expect([item.isInValid, find("potato").isInValid]).toEqual([false, true]);
    choose("corn");
    expect(find("potato").isInValid).toBe(false);
  });

  it("is no longer an error once propertyDirty of the option above is reset", () => {
    const { item, choose, find } = oneSize(sides);
    choose("potato");
    item.markDirty();
    // Resets only what lies below `potato`. The side group that contains it stays dirty, as the
    // last expectation shows.
    find("potato").propertyDirty = false;
    expect(find("potato").isInValid).toBe(false);
    expect(find("potato").parent.isDirty).toBe(true);
  });
});

describe("the variant", () => {
  // The brand code is global, so without this reset the brand of one row would carry over into the
  // next test.
  afterEach(() => ApiServices.Config.setConceptCode(""));

  const leaf = (id: string, more = {}) =>
    option(id, { media: { thumbnailImage: { url: id } }, ...more });
  const choices = group("optional", "one", [leaf("x")]);
  const needed = group("needed", "required", [leaf("y")]);

  // After the brand come the variants expected for the optional group, the mandatory group and the
  // option `y` in the latter.
  test.each([
    ["", "SLIDER", "SLIDER", "SLIDER_ITEM"],
    ["DZ", "LIST_ITEM_COLLAPSED_BY_REQUIRED", "CAROUSEL_WITH_HEADER", "CAROUSEL_ITEM"],
  ])(
    "depends on the brand (%j) if an option has several groups",
    (brand, optional, required, item) => {
      ApiServices.Config.setConceptCode(brand);
      const { find } = oneSize(
        group("list", "one", [
          option("a", { groups: [choices, needed] }),
          option("b", { groups: [choices] }),
        ]),
      );
      expect(find("a").variant).toBe("LIST_ITEM_WITH_MULTIPLE_SLIDERS");
      expect(find("a").options?.map(({ variant }) => variant)).toEqual([optional, required]);
      expect(find("y").variant).toBe(item);
      expect(find("b").variant).toBe("LIST_ITEM_WITH_ONE_SLIDER");
      // `b` has a single group, so its variant is the same for both brands.
      expect(find("b").options?.[0].variant).toBe("SLIDER");
    },
  );

  it("depends on the position in the tree", () => {
    const deep = option("deep", { groups: [choices] });
    const { regular, find } = oneSize(
      group("list", "one", [
        option("plain"),
        option("no", { optionType: "NO" }),
        option("nested", {
          groups: [group("inner", "one", [deep, option("inner-no", { optionType: "No" })])],
        }),
      ]),
      group("carousel", "many", [option("c"), option("c-more", { groups: [needed] })]),
      group("heat", "temperature", ["rare"]),
    );
    expect(
      regular.options?.map(({ variant, parentOptionVariant }) => [variant, parentOptionVariant]),
    ).toEqual([
      ["ACCORDION_WITH_LIST", undefined],
      ["ACCORDION_WITH_CAROUSEL", undefined],
      ["TEMPERATURE_CONTROL", undefined],
    ]);
    // The ids and the expected variants below pair up by position. `no` is a remove button in the
    // top list, whereas `inner-no`, inside a carousel one level lower, is an ordinary carousel
    // item.
    const variants = ["plain", "no", "nested", "deep", "inner-no", "x", "c", "c-more", "rare"].map(
      (id) => find(id).variant,
    );
    expect(variants).toEqual([
      "LIST_ITEM",
      "BUTTON_REMOVE_ITEM",
      "LIST_ITEM_WITH_ONE_CAROUSEL",
      "CAROUSEL_ITEM_WITH_SLIDER",
      "CAROUSEL_ITEM",
      "SLIDER_ITEM",
      "CAROUSEL_ITEM",
      "CAROUSEL_ITEM_WITH_SLIDER",
      "SLIDER_ITEM",
    ]);
    // The group `inner` takes over the variant of `nested`, the option above it. Groups directly
    // below the size have none to take over.
    expect(find("deep").parent).toMatchObject({
      variant: "CAROUSEL_WITH_HEADER",
      parentOptionVariant: "LIST_ITEM_WITH_ONE_CAROUSEL",
    });
  });
});
