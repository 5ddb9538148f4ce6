// @vitest-environment jsdom
import { expect, test } from "vitest";
import * as library from "../index";
import * as components from "./components-barrel";
import * as kit from "./kv-widgets-barrel";
import * as state from "./state-barrel";
import * as utilities from "./utilities-barrel";

// The other collections are part of these.
test.each(Object.entries({ components, kit, library, state, utilities }))(
  "every name of the collection %s leads to something",
  (_, collection) => {
    const missing = Object.entries(collection).filter(([, value]) => value === undefined);
    expect(missing).toEqual([]);
  },
);
