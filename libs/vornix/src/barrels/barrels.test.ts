// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import * as phoneComponents from "../../../../components/mobile-components-barrel";
import * as stackHeaders from "../../../../components/stack-headers-barrel";
import * as library from "../index";
import * as components from "./components-barrel";
import * as kit from "./kv-widgets-barrel";
import * as state from "./state-barrel";
import * as utilities from "./utilities-barrel";

// jsdom has none, and the phone's animations ask for it as they load.
vi.hoisted(() => {
  const query = Object.assign(new EventTarget(), { matches: false });
  Object.assign(window, { matchMedia: () => query });
});

// The other collections are part of these.
test.each(
  Object.entries({ components, kit, library, phoneComponents, stackHeaders, state, utilities }),
)("the collection %s has every name that other pages take", async (name, collection) => {
  const names = Object.entries(collection).filter(([, value]) => value !== undefined);
  const list = names.map(([key]) => `${key}\n`).sort();
  await expect(list.join("")).toMatchFileSnapshot(`names/${name}.txt`);
});
