/*
 * Prints median times in milliseconds for single steps on a dish with 1,200 options. `test`
 * switches one option directly on the item while an `autorun` reads one value of the model, so the
 * time beyond that of the unobserved switch is the cost of keeping this value current. `test2`
 * needs no model: it times building the item, two ways of finding an option, and repeated reads of
 * `options`. Each builds its own dish, so neither depends on the other having run.
 */
import { autorun } from "mobx";
import type { PropertyDetail } from "vornix/api/types/menu-details-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import { MenuItemDetail } from "vornix/features/menu/item/menu-item-detail";
import type { ConfigPropertyViewData } from "vornix/features/menu/item/views";

const price = (value: number) => ({ value, formattedPrice: `$${value.toFixed(2)}` });

/** Each option of the upper groups leads to a group of its own. */
const groups = (path: string, count: number, options: number, isUpper = true): PropertyDetail[] =>
  Array.from({ length: count }, (_, index) => ({
    propertyId: `${path}${index}`,
    heading: `Group ${index}`,
    displayName: `group ${index}`,
    renderingOption: "CHECK_BOX",
    configurationOption: Array.from({ length: options }, (_, place) => {
      // `path` is empty for the upper groups, which gives `10:5` for option 5 of group 10. That id
      // and a slash are the path below it, which gives `10:5/0:3`.
      const id = `${path}${index}:${place}`;
      return {
        configOptionId: id,
        newSelectedId: id,
        displayName: `Option ${place}`,
        price: price(0.99),
        configurationProperty: isUpper ? groups(`${id}/`, 1, 5, false) : undefined,
      };
    }),
  }));

function* recordsOf(properties: readonly ConfigPropertyViewData[] = []): Generator<object> {
  for (const property of properties) {
    yield property;
    for (const option of property.options) {
      yield option;
      yield* recordsOf(option.properties);
    }
  }
}

/**
 * Sorts the given array in place. An even count takes the upper of the two middle values, so 400
 * times give the one at index 200. An empty array gives `undefined`.
 */
const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

function timed(act: () => void): number {
  const start = performance.now();
  act();
  return performance.now() - start;
}

function unused(runs: number) {
  const skus = [
    {
      id: "s",
      displayName: "Regular",
      price: price(12.99),
      configurationProperty: groups("", 20, 10),
    },
  ];
  const item = new MenuItemDetail({ id: "dish", displayName: "Dish", price: price(12.99), skus });
  const model = new MenuDetailModel(createMemoryPlatform().platform);
  model.setMenuItemDetailData(item);
  // What the page reads while it is open
  const openPage = () => autorun(() => [model.menuItem, model.menuItemSku, model.isValid]);

  const whole: number[] = [];
  const choice: number[] = [];
  let renewed = 0;
  for (let run = 0; run < runs; run++) {
    let closePage = () => {};
    whole.push(timed(() => (closePage = openPage())));
    const before = new Set(recordsOf(model.menuItemSku.properties));
    const isSelected = run % 2 === 0;
    choice.push(timed(() => model.selectOptionBySelectedId("10:5", isSelected)));
    renewed = [...recordsOf(model.menuItemSku.properties)].filter((one) => !before.has(one)).length;
    closePage();
  }
  const records = [...recordsOf(model.menuItemSku.properties)].length;
  return { records, renewed, whole: median(whole), choice: median(choice) };
}
export function test() {
  const skus = [{ id: "s", displayName: "Regular", price: price(12.99), configurationProperty: groups("", 20, 10) }];
  const item = new MenuItemDetail({ id: "dish", displayName: "Dish", price: price(12.99), skus });
  const model = new MenuDetailModel(createMemoryPlatform().platform);
  model.setMenuItemDetailData(item);
  const time = (name: string, f: (i: number) => void) => {
    const t: number[] = [];
    for (let i = 0; i < 400; i++) t.push(timed(() => f(i)));
    console.log(name, median(t).toFixed(3));
  };
  const sku = item.selectedSKU!;
  time("find", () => sku.findConfigOptionBySelectedId("10:5"));
  const option = sku.findConfigOptionBySelectedId("10:5")!;
  // Even calls select and odd calls deselect, so consecutive calls differ; MobX doesn't notify
  // observers of an equal value. A series ends with call 399, which deselects, so the next one
  // starts from the same state.
  const flip = (i: number) => { option.selected = i % 2 === 0; };
  time("flip unobserved", flip);
  for (const [name, read] of Object.entries({
    price: () => model.menuDetailsItemTotalPrice,
    valid: () => model.isValid,
    item: () => model.menuItem,
    ids: () => model.selectedIds,
    sku: () => model.menuItemSku,
  })) {
    // Runs `read` once at once, before the timing, and tracks what it used. A flip that changes a
    // tracked value runs it again before returning, so that work falls inside the measured time.
    const stop = autorun(read);
    time("flip " + name, flip);
    // Without this, the reader would keep reacting during the next series and add to its times.
    stop();
  }
}
export function test2() {
  const skus = [{ id: "s", displayName: "Regular", price: price(12.99), configurationProperty: groups("", 20, 10) }];
  const item = new MenuItemDetail({ id: "dish", displayName: "Dish", price: price(12.99), skus });
  const time = (name: string, f: (i: number) => void) => {
    const t: number[] = [];
    for (let i = 0; i < 1000; i++) t.push(timed(() => f(i)));
    console.log(name, median(t).toFixed(3));
  };
  const sku = item.selectedSKU!;
  // Searches depth first and checks an option before what lies below it. `null` means that this
  // branch has no match, and the caller goes on with its next option.
  const find = (gs: any, id: string): any => {
    for (const g of gs ?? []) for (const o of g.options ?? []) {
      if (o.selectedId === id) return o;
      const below = find(o.options, id);
      if (below) return below;
    }
    return null;
  };
  time("build", () => new MenuItemDetail({ id: "dish", displayName: "Dish", price: price(12.99), skus }));
  time("find", () => sku.findConfigOptionBySelectedId("10:5"));
  time("find loops", () => find(sku.options, "10:5"));
  // The last option of the last group comes after 199 other upper options, while `10:5` comes
  // after 105.
  time("find loops last", () => find(sku.options, "19:9"));
  // One timing covers 1,200 reads, so a printed 0.120 would mean 0.0001 ms for each.
  time("options 1200", () => {for (let i=0;i<1200;i++) sku.options;});
}
