/*
 * Runs the search against the sandbox's menu, and checks the plain text made from HTML
 * descriptions and the switches that turn the search off. `openSearch` loads real sandbox data
 * into a `SearchModel` and returns a function that sets the text and reads the matches, so each
 * lookup goes through the same getter as the pages.
 */
import { expect, it, vi } from "vitest";
import { createInstance } from "vornix/api/api-services";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { AnalyticsModel } from "vornix/core/analytics/analytics-model";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { createSandbox } from "../../../../../../sandbox/sandbox";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";
import { describeItem } from "./item-description";
import { SearchModel } from "./search-model";

async function openSearch(configs: Record<string, string> = {}) {
  const services = createInstance();
  createSandbox().connect().attach(services);
  const attributes: AppAttributes = await services.Common.getAppAttributes();
  const search = new SearchModel(createMemoryPlatform().platform);
  search.setAppAttributesData({
    ...attributes,
    configs: { ...attributes.configs, ...configs },
  });
  const { subCategories } = await services.Menu.getMenu({ restaurantNum: 1001 });
  // Nests the whole menu inside one more category, so that every dish occurs twice. The lengths
  // below then prove that duplicates are dropped, and the category "Soups & Salads > Soups" that
  // the first occurrence wins.
  const everythingAgain = { ...subCategories[0], name: "Again", menucategories: subCategories };
  search.setMenuListData({ subCategories: [...subCategories, everythingAgain] });
  return (text: string) => {
    search.searchText = text;
    return search.searchItems;
  };
}

it("finds each item once by its name, description, keywords and badges", async () => {
  const find = await openSearch();
  expect(find("")).toEqual([]);
  // One letter is a short text, so the list is cut to ten results.
  expect(find("a")).toHaveLength(10);
  const found = find("MINESTRONE");
  expect(found.map(({ id }) => id)).toEqual(["minestrone", "family-minestrone"].map(dishId));
  expect(found[0]).toMatchObject({
    category: "Soups & Salads > Soups",
    description: "Vegetables, beans and pasta in a tomato broth.",
  });
  expect(find("beans and pasta")).toHaveLength(2);
  expect(find("gluten free").map(({ id }) => id)).toContain(dishId("tomato-soup"));
});

it("ignores the excluded words in descriptions, and skips an invalid pattern", async () => {
  // "(" isn't a valid pattern and must not break the rest of the list. "Beans" still counts
  // despite its spaces and capital, and the blanks between the commas exclude nothing. Taking
  // "beans" out of "vegetables, beans and pasta" leaves two spaces, which is why the second lookup
  // below has two.
  const find = await openSearch({ excludedMenuSearchKeywords: "(, Beans ,," });
  expect(find("vegetables, beans")).toEqual([]);
  expect(find("vegetables,  and pasta")).toHaveLength(2);
});

it.each([
  [undefined, ""],
  ["null", ""],
  ["Plain {text}", "Plain {text}"],
  ["Salt &amp; pepper&nbsp;cr&egrave;me", "Salt & pepper crème"],
  ["<p>Ripe <b>tomatoes</b></p>", "Ripe tomatoes"],
  ["<p>One, </p><p>two</p><p>three</p>", "One, two"],
  ["<style>p { color: red }</style><p>Tomatoes</p>", "Tomatoes"],
  ["<style>p { color: red }</style><div><h2>Soup</h2><p>Tomatoes</p></div>", "Tomatoes"],
  ["<br><p>Tomatoes</p>", "Tomatoes"],
])("extracts the text of the description %j", (html, text) =>
  expect(describeItem(html)).toBe(text),
);

it.each([
  ["the session", { getFromSessionStorage: async () => "true" }, undefined],
  ["a cookie", { getCookie: async () => "true" }, undefined],
  ["an event, even if the cookie can't be read", { getCookie: () => Promise.reject() }, true],
])("the search is turned off by %s", async (_, phone, event) => {
  const { platform, events } = createMemoryPlatform(phone);
  const search = new SearchModel(platform, new AnalyticsModel(platform));
  // The model starts reading the cookie and the session storage in its constructor, but no answer
  // can have arrived yet, so the search is still on.
  expect(search.disableMenuSearch).toBe(false);
  // For the first two rows the event is `undefined`, which becomes the text "undefined" and leaves
  // the search on; only the stored value turns it off.
  search.setMenuSearchABTest(event);
  await vi.waitFor(() => expect(search.disableMenuSearch).toBe(true));
  search.menuSearchAbSetupAnalytics();
  // `experience` tells whether the guest has the search, so it is the opposite of
  // `disableMenuSearch`.
  expect(events).toEqual([
    { kind: "AnalyticsForm", name: "MenuSearchABTest", data: { experience: false } },
  ]);
});
