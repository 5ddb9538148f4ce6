/*
 * Checks the pure helpers behind the browsing screens: the alphabetical grouping, the labels and
 * the locker search.
 */
import { expect, test } from "vitest";
import { findLockers } from "../../../browse/view/find-lockers";
import { wineLabel } from "../wine-label";
import { alphabetOf } from "./alphabet";

test("rows are sorted by letter, and those that begin with none come last", () => {
  const items = ["2019", "Merlot", "Éclat", "malbec", "Elba"].map((value) => ({
    key: value,
    value,
  }));
  const { rows, letters } = alphabetOf(items);
  // Case is ignored, so malbec precedes Merlot. Éclat counts under E but follows Elba, because
  // rows within a letter are compared by their accented text.
  expect(rows.map(({ value }) => value)).toEqual(["Elba", "Éclat", "malbec", "Merlot", "2019"]);
  expect(letters).toEqual([
    { title: "E", index: 0 },
    { title: "M", index: 2 },
    { title: "#", index: 4 },
  ]);
});

test.each([
  ["LARGE_FORMAT", "Large Format"],
  ["$40 to $200", "$40 To $200"],
  ["Saint-Émilion", "Saint-Émilion"],
])("%s is shown as %s", (name, label) => expect(wineLabel(name)).toBe(label));

test("a locker is found by its own name or its wines' names, even if some are missing", () => {
  const lockers = [
    { lockerID: 1, name: "The Long Table", lockerWines: [{ lockerWineID: 5, name: "Barolo" }] },
    { lockerID: 2, lockerWines: [{ lockerWineID: 6 }] },
    { lockerID: 3, name: "Barolo Friends" },
  ];
  const found = (text: string) => findLockers(lockers, text).map(({ lockerID }) => lockerID);
  // Locker 3 matches by its own name and locker 1 by its wine. Empty text finds all three, with
  // the nameless locker last.
  expect([found("barolo"), found("table"), found("")]).toEqual([[3, 1], [1], [3, 1, 2]]);
});
