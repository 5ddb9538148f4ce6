/*
 * Measures what one choice costs in a large dish, compared with creating the records of the whole
 * dish. `measure` puts the dish into a `MenuDetailModel` and reads the model in a MobX `autorun`,
 * which plays the part of the page. It first times fresh openings, then keeps one page open and
 * switches the same option on and off. Comparing the record objects by identity, before and after,
 * shows how many were replaced.
 */
import { autorun } from "mobx";
import type { PropertyDetail } from "vornix/api/types/menu-details-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import { MenuItemDetail } from "vornix/features/menu/item/menu-item-detail";
import type { ConfigPropertyViewData } from "vornix/features/menu/item/views";
import { median } from "../median.mjs";

const price = (value: number) => ({ value, formattedPrice: `$${value.toFixed(2)}` });

/** Each option of the upper groups has a group of further options. */
const groups = (path: string, count: number, options: number, isUpper = true): PropertyDetail[] =>
  Array.from({ length: count }, (_, index) => ({
    propertyId: `${path}${index}`,
    heading: `Group ${index}`,
    displayName: `group ${index}`,
    renderingOption: "CHECK_BOX",
    configurationOption: Array.from({ length: options }, (_, place) => {
      // The path keeps ids unique across both levels: option 5 of group 10 is `10:5`, and the
      // options below it are `10:5/0:0` to `10:5/0:4`.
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

function timed(act: () => void): number {
  const start = performance.now();
  act();
  return performance.now() - start;
}

export function measure(runs: number) {
  // 20 groups of 10 give 200 upper options, and each has 5 further ones: 200 + 1,000 = 1,200.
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
  // Observes the model's values, like an open page.
  const openPage = () => autorun(() => [model.menuItem, model.menuItemSku, model.isValid]);

  const whole: number[] = [];
  for (let run = 0; run < runs; run++) {
    let closePage = () => {};
    whole.push(
      timed(() => {
        closePage = openPage();
      }),
    );
    // Closed outside the timing. MobX drops a computed value that nothing observes, so the next
    // opening has to calculate it again.
    closePage();
  }

  const choice: number[] = [];
  const closePage = openPage();
  const drawn = new Set(recordsOf(model.menuItemSku.properties));
  // Includes `runs` itself, so an even number such as 200 ends with a choice that leaves the
  // option selected.
  for (let run = 0; run <= runs; run++) {
    choice.push(timed(() => model.selectOptionBySelectedId("10:5", run % 2 === 0)));
  }
  // Read before the page closes, because an unobserved computed value is calculated again at a
  // read, and its new objects would count as renewed.
  const records = [...recordsOf(model.menuItemSku.properties)];
  closePage();
  const renewed = records.filter((record) => !drawn.has(record)).length;
  return { records: records.length, renewed, whole: median(whole), choice: median(choice) };
}
