/*
 * Compares the time to parse a menu's JSON with the time to turn the result into what the list and
 * search models hold. The sandbox supplies the text once, before the loop, so fetching isn't part
 * of either time. Both models get the app's attributes first, and then a newly decoded menu in
 * each round.
 */
import { createInstance } from "vornix/api/api-services";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { MenuListModel } from "vornix/features/menu/listing/menu-list-model";
import { SearchModel } from "vornix/features/menu/listing/search-model";
import { createSandbox } from "../../sandbox/sandbox";
import { brands } from "../../sandbox/world/brands";
import { median } from "../median.mjs";

/** Parses and decodes in turns, so that other load on the machine affects both alike. */
export async function measure(runs: number) {
  const restaurantNum = brands.PQ.firstNumber;
  const phone = createSandbox({ brand: "PQ" }).connect();
  const services = createInstance();
  phone.attach(services);
  const json = await (await phone.fetch(`/api/menu?restaurantNum=${restaurantNum}`)).text();

  const { platform } = createMemoryPlatform();
  const list = new MenuListModel(platform);
  const search = new SearchModel(platform);
  const attributes = await services.Common.getAppAttributes();
  list.setAppAttributesData(attributes);
  search.setAppAttributesData(attributes);

  const times = { parse: [] as number[], decode: [] as number[] };
  // Rounds -20 to -1 do the same work without being recorded, so that the engine has warmed up by
  // round 0.
  for (let run = -20; run < runs; run++) {
    const start = performance.now();
    // Parses anew in each round, so decoding doesn't receive an object that an earlier round has
    // already worked on.
    const response = JSON.parse(json);
    const parsed = performance.now();
    const menu = await services.Menu.processMenuAPIResponse(response, "", restaurantNum);
    list.setMenuDetailData(menu);
    search.setMenuListData(menu);
    const decoded = performance.now();
    if (run < 0) continue;
    times.parse.push(parsed - start);
    times.decode.push(decoded - parsed);
  }
  const [parse, decode] = [median(times.parse), median(times.decode)];
  // With medians of 2 ms for parsing and 5 ms for decoding, the ratio is 2.5.
  return { items: list.menulistItems.length, parse, decode, ratio: decode / parse };
}
