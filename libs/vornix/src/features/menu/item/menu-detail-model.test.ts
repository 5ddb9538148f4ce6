import { autorun } from "mobx";
import moment from "moment";
import { beforeEach, describe, expect, it, test } from "vitest";
import { createInstance } from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ProductDetail, PropertyDetail } from "vornix/api/types/menu-details-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { createSandbox, type Sandbox } from "../../../../../../sandbox/sandbox";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import type { DecodedMenuItem } from "../listing/decoded-menu";
import { changeSize } from "./change-size";
import { MenuDetailModel } from "./menu-detail-model";
import { MenuItemDetail } from "./menu-item-detail";
import { dish, group, option, size } from "./testing/dish";
import type { ConfigOptionView, ConfigPropertyViewData } from "./views";

const { platform } = createMemoryPlatform();

const attributes = (configs = {}, conceptCode = "PQ", more = {}) =>
  ({
    currentConceptCode: conceptCode,
    concept: { conceptCode },
    configs,
    ...more,
  }) as AppAttributes;

const session = (orderTypeValue: number, more = {}) =>
  ({ orderContext: { orderTypeValue }, ...more }) as SessionDetails;

function open(
  product: ProductDetail,
  { orderType = 0, configs = {}, brand = "PQ", restaurant = {} } = {},
) {
  const model = new MenuDetailModel(platform);
  model.setAppAttributesData(attributes(configs, brand));
  model.setSessionDetails(session(orderType, { restaurantDetails: restaurant }));
  model.setReturantId("1001");
  model.setMenuItemDetailData(new MenuItemDetail(product));
  return model;
}

/** Returns the view data of the selected size's options by id, including nested options. */
function optionsOf(model: MenuDetailModel) {
  const found: Record<string, ConfigOptionView> = {};
  const visit = (groups: readonly ConfigPropertyViewData[] = []) => {
    for (const view of groups.flatMap(({ options }) => options)) {
      found[view.id] = view;
      visit(view.properties);
    }
  };
  visit(model.menuItemSku.properties);
  return found;
}

test("a model without a dish is empty and invalid", () => {
  const model = new MenuDetailModel(platform);
  expect(model).toMatchObject({
    menuItem: {},
    menuItemSku: {},
    menuItemSkus: [],
    selectedIds: [],
    nutritionalInfo: [],
    isValid: false,
    showPrice: false,
    menuDetailsItemTotalPrice: 0,
    selectedSkuId: undefined,
    disableAddForIsBeverageItem: true,
    recommendations: [],
    itemInstructionsMaxLength: 50,
  });
  expect(model.firstInvalidProperty()).toBeUndefined();
  expect(() => model.selectSKU("a")).toThrow();
  expect(() => model.selectOptionBySelectedId("a", true)).toThrow();
});

describe("a dish of the sandbox's menu", () => {
  const restaurant = 2001;
  let sandbox: Sandbox;
  let services: ReturnType<typeof createInstance>;

  beforeEach(() => {
    sandbox = createSandbox({ brand: "DZ", now: "2026-05-01T16:00:00Z" });
    services = createInstance();
    sandbox.connect().attach(services);
    services.Config.setConceptCode("DZ");
  });

  const openDish = async (id: string) => {
    const model = new MenuDetailModel(platform);
    model.setAppAttributesData(await services.Common.getAppAttributes());
    model.setReturantId(String(restaurant));
    model.setUnavailableItemsData(await services.Menu.get86edItemIds(restaurant));
    const product = await services.Menu.getMenuItemDetail(restaurant, id, "APP");
    model.setMenuItemDetailData(new MenuItemDetail(product));
    return model;
  };

  /** Selects the last available option of each group, and of the groups below that option. */
  const chooseLast = (model: MenuDetailModel, groups = model.menuItemSku.properties) => {
    for (const { options } of groups ?? []) {
      const last = options.filter(({ isUnavailable }) => !isUnavailable).slice(-1)[0];
      model.selectOptionBySelectedId(last.id, true);
      chooseLast(model, last.properties);
    }
  };

  it("has the same price in the cart as on its page", async () => {
    const pickup = moment("2026-05-01 18:00", "YYYY-MM-DD HH:mm").toDate();
    for (const id of ["ribeye", "cheeseburger", "cobb-salad"].map(dishId)) {
      sandbox.connect().attach(services);
      const model = await openDish(id);
      model.selectSKU(model.menuItemSkus[model.menuItemSkus.length - 1].id);
      chooseLast(model);
      model.quantity = 3;
      await services.Times.setOrderRestaurantAndPickupTime(
        pickup,
        String(restaurant),
        undefined,
        null,
      );
      const { order } = await services.Cart.addItem(null, {
        productId: id,
        skuId: [model.selectedSkuId ?? ""],
        selectedIds: model.selectedIds,
        quantity: model.quantity,
        restaurantNum: String(restaurant),
      });
      expect([id, model.menuItem.price]).toEqual([id, order.commerceItems?.[0].priceInfo?.amount]);
    }
  });

  it("adds up the price of its choices, and is invalid if marked dirty with one missing", async () => {
    const model = await openDish(dishId("ribeye"));
    expect(model.isValid).toBe(false);
    model.selectSKU(model.menuItemSkus[1].id);
    model.selectOptionBySelectedId("first-side:potatoes", true);
    model.selectOptionBySelectedId("first-side.potatoes.potato-kind.baked.potato-top:bacon", true);
    model.quantity = 3;
    expect(model.selectedIds).toEqual([
      "first-side:potatoes",
      "first-side.potatoes.potato-kind:baked",
      "first-side.potatoes.potato-kind.baked.potato-top:bacon",
    ]);
    // (46.79 + 0.99 for the bacon) × 3
    expect(model.menuItem.price).toBe(143.34);
    expect(model.menuItemSku.properties?.map(({ stepNumber }) => stepNumber)).toEqual([2, 3, 4, 5]);
    expect(model.firstInvalidProperty()).toBeUndefined();
    model.selectedMenuItemDetail?.markDirty();
    expect(model.firstInvalidProperty()).toBe("temperature");
    expect(model.isValid).toBe(false);
    model.selectOptionBySelectedId("temperature:medium", true);
    expect([model.isValid, model.firstInvalidProperty()]).toEqual([true, undefined]);
  });

  it("recomputes only the records that a choice changes", async () => {
    const model = await openDish(dishId("ribeye"));
    model.selectSKU(model.menuItemSkus[0].id);
    const stop = autorun(() => model.menuItemSku);
    const before = optionsOf(model);
    const groupsBefore = model.menuItemSku.properties ?? [];
    model.selectOptionBySelectedId("first-side:rice-pilaf", true);
    const after = optionsOf(model);
    expect(Object.keys(after).filter((id) => after[id] !== before[id])).toEqual([
      "first-side:french-fries",
      "first-side:rice-pilaf",
    ]);
    const groupsAfter = model.menuItemSku.properties ?? [];
    expect(
      groupsAfter.filter((view, index) => view !== groupsBefore[index]).map(({ id }) => id),
    ).toEqual(["first-side"]);
    stop();
  });
});

describe("choosing options", () => {
  const confirm = (id: string, more = {}) => option(id, { optionType: "Confirm", ...more });

  it("also selects the Confirm options below, unless they are sold out or skipConfirm is set", () => {
    const nested = group("nested", "many", [confirm("deep")]);
    const extras = group("extras", "many", [
      confirm("lemon"),
      confirm("gone"),
      option("plain", { groups: [nested] }),
    ]);
    const product = dish([
      size("s", 5, [group("main", "many", [option("fish", { groups: [extras] })])]),
    ]);
    const model = open(product);
    model.setUnavailableItemsData({ modifiersMap: { gone: true }, productsMap: {} });
    model.selectOptionBySelectedId("fish", true);
    expect(model.selectedIds).toEqual(["fish", "lemon"]);
    expect(optionsOf(model)).toMatchObject({
      deep: { isSelected: true },
      gone: { isUnavailable: true },
    });
    expect(optionsOf(model).fish.properties[0].options.map(({ id }) => id)).toEqual([
      "lemon",
      "plain",
      "gone",
    ]);
    model.selectOptionBySelectedId("fish", false);
    model.selectOptionBySelectedId("fish", true, true);
    expect(model.selectedIds).toEqual(["fish"]);
  });

  it("restores a cart row without the defaults that the guest had removed", () => {
    const dressing = group("dressing", "one", ["ranch", "oil"], {
      defaultSelectedConfigOption: "ranch",
    });
    const sides = group("side", "required", [option("salad", { groups: [dressing] }), "fries"]);
    const extras = group("extras", "many", ["cheese", "egg"], {
      defaultSelectedConfigOption: "cheese",
    });
    const bread = group("bread", "required", ["white", "rye"], {
      defaultSelectedConfigOption: "white",
    });
    const model = open(dish([size("s", 5, [sides, extras, bread])]));
    const stored = ["salad", "egg"];
    for (const id of stored) model.selectOptionBySelectedId(id, true, true);
    expect(model.selectedIds).toEqual(["salad", "ranch", "cheese", "egg", "white"]);
    model.keepOnlySelected(stored);
    expect(model.selectedIds).toEqual(["salad", "egg", "white"]);
  });

  it("keeps the choices that a new size also has, and otherwise selects its defaults", () => {
    // Option ids differ between sizes.
    const burger = (id: string, cheeses: string[], more: PropertyDetail[] = []) => {
      const named = (name: string, groups?: PropertyDetail[]) =>
        option(`${id}:${name}`, { displayName: name, groups });
      const suggested = (name: string) => ({ defaultSelectedConfigOption: `${id}:${name}` });
      const dip = group(
        "dip",
        "one",
        ["mayo", "mustard"].map((name) => named(name)),
        {
          ...suggested("mayo"),
        },
      );
      return size(id, 9, [
        group("made with", "many", [named("No onions"), named("No pickles")]),
        group("sauce", "many", [named("ketchup")], suggested("ketchup")),
        group(
          "cheese",
          "required",
          cheeses.map((name) => named(name)),
          suggested(cheeses[0]),
        ),
        group("side", "required", [named("slaw"), named("fries", [dip])], suggested("slaw")),
        ...more,
      ]);
    };
    const bacon = group("bacon", "many", ["bacon"], { defaultSelectedConfigOption: "bacon" });
    const sizes = [
      burger("single", ["cheddar", "swiss"]),
      burger("double", ["cheddar", "swiss"], [bacon]),
      burger("child's", ["cheddar"]),
    ];
    const model = open(dish(sizes, { configs: { defaultSelectedSku: "single" } }));
    for (const name of ["No onions", "swiss", "fries"]) {
      model.selectOptionBySelectedId(`single:${name}`, true);
    }
    model.selectOptionBySelectedId("single:ketchup", false);
    model.selectOptionBySelectedId("single:mayo", false);
    const chosen = (id: string) => {
      changeSize(model, id);
      return model.selectedIds.map((selected) => selected.replace(/^.*:/, ""));
    };
    expect(chosen("double")).toEqual(["No onions", "swiss", "fries", "bacon"]);
    expect(chosen("double")).toEqual(["No onions", "swiss", "fries", "bacon"]);
    expect(chosen("child's")).toEqual(["No onions", "cheddar", "fries"]);
  });

  it("ignores missing choices below a deselected option", () => {
    const toppings = group("toppings", "required", ["chives", "bacon"]);
    const kinds = group("kind", "required", [option("baked", { groups: [toppings] })]);
    const model = open(
      dish([
        size("s", 5, [group("side", "one", [option("potato", { groups: [kinds] }), "fries"])]),
      ]),
    );
    model.selectOptionBySelectedId("potato", true);
    model.selectedMenuItemDetail?.markDirty();
    expect(model.firstInvalidProperty()).toBe("toppings");
    model.selectOptionBySelectedId("fries", true);
    expect(model.firstInvalidProperty()).toBeUndefined();
  });

  it("disables a wine of a flight once it is selected in another group", () => {
    const pours = ["first", "second"].map((id) =>
      group(id, "one", [option(`${id}:7`), option(`${id}:8`)]),
    );
    const flight = dish([size("s", 5, pours)], { id: "12" });
    const disabled = (generousPourProducts: string) => {
      const model = open(flight, { configs: { generousPourProducts } });
      model.selectOptionBySelectedId("first:7", true);
      return Object.values(optionsOf(model))
        .filter(({ isDisabled }) => isDisabled)
        .map(({ id }) => id);
    };
    expect(disabled('["11","12"]')).toEqual(["second:7"]);
    expect(disabled("123, 212")).toEqual([]);
  });
});

describe("the view data of groups", () => {
  const required = group("decided", "required", ["only"]);
  const groups = [
    group("a", "one", ["a1"]),
    required,
    group("c", "one", [option("c1", { groups: [group("n", "one", ["n1"])] })]),
  ];

  test.each([
    [
      "skip groups without a real choice, for brands that hide them",
      "PQ",
      2,
      [
        ["a", 2],
        ["c", 3],
      ],
    ],
    [
      "include all groups, for other brands",
      "??",
      2,
      [
        ["a", 2],
        ["decided", 3],
        ["c", 4],
      ],
    ],
    [
      "start with the first group if there is only one size",
      "??",
      1,
      [
        ["a", 1],
        ["decided", 2],
        ["c", 3],
      ],
    ],
  ])("has step numbers that %s", (_, brand, sizes, steps) => {
    const skus = [size("s", 5, groups), size("t", 6)].slice(0, sizes);
    const model = open(dish(skus, { configs: { defaultSelectedSku: "s" } }), { brand });
    const properties = model.menuItemSku.properties ?? [];
    expect(properties.map(({ id, stepNumber }) => [id, stepNumber])).toEqual(steps);
    expect(properties.at(-1)?.options[0].properties[0].stepNumber).toBe(1);
  });

  test.each([
    [
      " 2 Added",
      [
        ["No", true],
        ["No", false],
        ["All", true],
      ],
    ],
    [
      " 1 Removed",
      [
        ["No", true],
        ["", true],
      ],
    ],
    ["", [["No", false]]],
    [
      "",
      [
        ["Extra", true],
        ["", true],
      ],
    ],
  ] as const)("counts added or removed options as %j for %j", (text, options) => {
    const views = options.map(
      ([optionType, isSelected]) => ({ optionType, isSelected }) as ConfigOptionView,
    );
    expect(new MenuDetailModel(platform).getSelectedOptionsCount(views)).toBe(text);
  });
});

describe("what can be ordered", () => {
  const beer = { isAlcohol: true, isBeverageItem: true };
  const pint = size("pint", 5, [], { configs: beer, alcoholSubClassification: "BEER" });

  test.each([
    ["pickup", 0, {}, { isAlcohol: true, toolTipMessage: "DINE IN ONLY", isUnavailable: false }],
    [
      "pickup, if the restaurant sells beer to go",
      0,
      { isBeerAllowedForToGo: true },
      { isAlcohol: false },
    ],
    ["delivery", 6, {}, { isAlcohol: true, isUnavailable: true }],
    [
      "a meal at the restaurant",
      5,
      {},
      { isAlcohol: true, toolTipMessage: "", isUnavailable: false },
    ],
  ])("limits alcohol depending on the order: %s", (_, orderType, restaurant, expected) => {
    expect(open(dish([pint]), { orderType, restaurant }).menuItem).toMatchObject(expected);
  });

  test.each([
    [5, {}, { tea: true, beer: true, juice: false }, true],
    [5, { enableNABOrderAhead: true }, { tea: false, beer: true, juice: false }, false],
    [0, {}, { tea: false, beer: false, juice: false }, true],
  ])(
    "limits drinks depending on order type and restaurant: %i, %j",
    (orderType, restaurant, blocked, isSizeBlocked) => {
      const drinks = [
        option("tea", { configs: { isBeverageItem: true } }),
        option("beer", { configs: beer }),
      ];
      const juice = group("juices", "required", [
        option("juice", { configs: { isBeverageItem: true } }),
      ]);
      const cup = size("cup", 5, [group("drinks", "many", drinks), juice], {
        configs: { isBeverageItem: true },
      });
      const model = open(dish([cup]), { orderType, restaurant, brand: "??" });
      const options = optionsOf(model);
      expect(
        Object.fromEntries(Object.keys(blocked).map((id) => [id, options[id].isBeverageItem])),
      ).toEqual(blocked);
      expect(model.disableAddForIsBeverageItem).toBe(isSizeBlocked);
    },
  );

  it("depends on the cart's order type rather than the session's, except for to-go pickup", () => {
    const model = open(dish([size("s", 5)]), { orderType: 6 });
    expect([model.orderType, model.itemCourse]).toEqual([6, undefined]);
    model.setOrderTypeValue({ orderType: 5 });
    expect([model.orderType, model.itemCourse]).toEqual([5, "DEFAULT_COURSE"]);
    model.setOrderTypeValue({ orderType: 0 });
    expect(model.orderType).toBe(6);
  });
});

test("another dish clears the instructions and the course, but not the guest's name", () => {
  const model = open(dish([size("s", 5)]));
  const ask = () => {
    model.specialInstructions = "Without salt";
    model.label = "Ana";
    model.setIsItemCourseSwitched(true);
  };
  ask();
  model.setMenuItemDetailData(new MenuItemDetail(dish([size("s", 5)])));
  expect(model).toMatchObject({ specialInstructions: "Without salt", isItemCourseSwitched: true });
  model.setMenuItemDetailData(new MenuItemDetail(dish([size("s", 5)], { id: "other" })));
  expect(model).toMatchObject({
    specialInstructions: "",
    label: "Ana",
    isItemCourseSwitched: false,
  });
});

test("back from another dish, the guest's instructions and course are restored", () => {
  const model = open(dish([size("s", 5)]));
  const input = { specialInstructions: "Without salt", isItemCourseSwitched: true };
  model.specialInstructions = input.specialInstructions;
  model.setIsItemCourseSwitched(true);
  const { choices } = model;
  for (const id of ["other", "dish"]) {
    model.setMenuItemDetailData(new MenuItemDetail(dish([size("s", 5)], { id })));
  }
  model.restoreChoices(choices);
  expect(model).toMatchObject(input);
});

test("the default menu hides prices until a restaurant is chosen", () => {
  const configs = {
    defaultMenuRestaurantNum: "1001",
    enableDefaultMenu: "true",
    hidePricingForDefaultMenu: "true",
  };
  const model = open(dish([size("s", 5)]), { configs });
  expect(model.menuItem.displayPrice).toBe("$9.99");
  model.setReturantId("");
  expect(model.menuItem).toMatchObject({ displayPrice: "", isPriceHidden: true });
});

test("recommendations are limited to available dishes and to the number in the settings", () => {
  const model = open(dish([size("s", 5)]), { configs: { productDetailsSmartRecThreshold: "2" } });
  const items = ["a", "b", "c", "d"].map((id) => ({ id, isUnavailable: id === "b" }));
  model.setMenuListData(items as DecodedMenuItem[]);
  model.setRecommendationData(["b", "x", "d", "a", "c"].map((id) => ({ id })));
  expect(model.recommendations.map(({ id }) => id)).toEqual(["d", "a"]);
  model.setAppAttributesData(attributes());
  expect(model.recommendations).toEqual([]);
});
