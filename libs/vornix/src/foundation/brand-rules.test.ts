import { describe, expect, it, vi } from "vitest";
import { BrandRules } from "./brand-rules";
import { BRAND_RULE_TABLE } from "./brands/rule-table";

describe("the menu's first category", () => {
  vi.stubEnv("TZ", "America/New_York");
  const at = (clock: string) => {
    const [hours, minutes] = clock.split(":").map(Number);
    return new Date(2024, 2, 5, hours, minutes);
  };
  const lunch = { startDateTime: at("11:00"), endDateTime: at("15:00") };

  it.each([
    ["11:00", "lunch"],
    ["15:00", "lunch"],
    ["15:01", null],
  ])("is the right one for A38 at %s", (clock, category) => {
    const dateTime = `2024-03-05T${clock}:00-05:00`;
    expect(new BrandRules("A38").getDefaultCategoryCode(lunch, { dateTime })).toBe(category);
    expect(new BrandRules("PQ").getDefaultCategoryCode(lunch, { dateTime })).toBeNull();
  });

  it("is the right one for a dine-in order of DZ", () => {
    expect(new BrandRules("DZ").getDefaultCategoryCode(null, null, true)).toBe("appetizers");
    expect(new BrandRules("DZ").getDefaultCategoryCode(null, null, false)).toBeNull();
  });
});

describe("menu search", () => {
  const item = (name: string, description = "", keywords: string[] = []) => ({
    name,
    description,
    keywords,
    positionalIndex: name.length,
    price: 10,
  });
  const items = [
    item("House Salad", "with chicken"),
    item("Soup", "", ["warm", "Chicken broth"]),
    item("Grilled Chicken"),
    item("Chicken Parmigiana"),
    item("Tea"),
  ];
  const namesOf = (found: { name: string }[]) => found.map(({ name }) => name);

  it("puts names before descriptions before keywords, and early matches first", () => {
    expect(namesOf(new BrandRules("PQ").sortMenuSearchResults([...items], "chicken"))).toEqual([
      "Chicken Parmigiana",
      "Grilled Chicken",
      "House Salad",
      "Soup",
      "Tea",
    ]);
  });

  it("keeps the menu's order for JX", () => {
    const found = new BrandRules("JX").sortMenuSearchResults([...items], "chicken");
    expect(namesOf(found)[0]).toBe("Tea");
  });
});

describe("options of a menu item", () => {
  const rules = new BrandRules("DZ");

  it("describes chosen and removed options", () => {
    const options = [
      { name: "No Red Onions", optionType: "No" },
      { name: "bacon", description: "Bacon" },
    ];
    expect(rules.getSelectedOptionDescription(options)).toBe("No Red Onions, Bacon");
    expect(rules.getSelectedOptionDescription(undefined)).toBeUndefined();
  });

  it.each([
    ["Onions", "Extra", "Extra Onions"],
    ["No Onions", "No", "No Onions"],
    ["Ranch", "Confirm", "Ranch"],
    ["Ranch", undefined, "Ranch"],
  ])("labels %s of the type %s in the cart", (name, type, label) => {
    expect(rules.cartCustomizationName(name, type)).toBe(label);
  });

  it("shows pictures only if there are any, and not in collapsed groups of DZ", () => {
    const options = [{ thumbnailImage: "rare.png" }, {}];
    expect(rules.showMenuImages({ options })).toBe(true);
    expect(rules.showMenuImages({ options, isCollapsible: true })).toBe(false);
    expect(rules.showMenuImages({ options: [{}] })).toBe(false);
  });

  it("leaves out groups without a choice", () => {
    const decided = { required: true, options: [{ isSelected: true }] };
    const open = { required: true, options: [{ isSelected: true }, {}] };
    expect(rules.getFilteredOutRedundantOptions([decided, open, null])).toEqual([open]);
    expect(new BrandRules("??").getFilteredOutRedundantOptions([decided])).toEqual([decided]);
  });
});

it("an unknown brand has every rule off, or its default", () => {
  const rules = new BrandRules(undefined);
  expect(rules.showPDFMenu()).toBeUndefined();
  expect(rules.showTwoColumns()).toBe(true);
  expect(rules.showCommonLoginButtonUI()).toBe(true);
  expect(rules.showListWithCarousels()).toBe(false);
  expect(rules.doesSupportMenuListRecommendation()).toBeUndefined();
  expect(rules.shouldShowMenuRecommendationTab()).toBeUndefined();
  expect(rules.hideOrderSettingsWhenDeliveryModalIsShown()).toBeUndefined();
  expect(rules.isTemperatureSlider("Steak Temp")).toBe(true);
  expect(rules.getTemperatureSelectionWarning("Well Done")).toEqual({ flag: false, to: "" });
});

it("offers the wine locker wherever it offers the wine list", () => {
  for (const row of Object.values(BRAND_RULE_TABLE)) {
    expect(row?.wineLockerAvailableBrand).toBe(row?.wineListAvailableBrand);
  }
});
