import { expect, it } from "vitest";
import { openTestApp } from "vornix/core/testing/test-app";
import { pageStores } from "vornix/features/page-stores";
import type { HappyHourSection } from "vornix/foundation/brands/happy-hour-page";
import { disclaimersAbove } from "./categories";
import { HappyHour } from "./happy-hour";
import { HappyHourModel } from "./happy-hour-model";
import { daysText, timesText } from "./hours-text";

const [orlando, kissimmee, atlanta] = [1001, 1002, 1004];

async function openHappyHour(orderedFrom?: number) {
  const app = openTestApp({
    factories: { ...pageStores, happyHour: (root) => new HappyHour(root) },
  });
  const { root, sandbox } = app;
  await root.init();
  if (orderedFrom) {
    await root.initComponent("Menu");
    await root.menuList?.selectRestaurant(orderedFrom);
  }
  const before = sandbox.calls.to("UPDATE_LOCATION").length;
  return {
    root,
    sandbox,
    async openPage(restaurantNumber?: string) {
      await root.initComponent("HappyHour");
      const store = root.happyHour as HappyHour;
      await store.openPage(restaurantNumber);
      return { store, model: store.happyHourModel };
    },
    shown: () =>
      root.happyHour?.happyHourModel.selectedRestaurantHappyHourDetails?.locationDetail
        ?.restaurantName,
    inSession: () => Number(root.user.sessionDetails?.restaurantDetails?.restaurantNumber),
    moves: () => sandbox.calls.to("UPDATE_LOCATION").slice(before),
  };
}

it("the page shows the restaurant in its URL, even if that of the order loads later", async () => {
  const { inSession, moves, openPage, sandbox, shown } = await openHappyHour(orlando);
  sandbox.faults.add({ effect: "late", delay: 200, endpoint: "GET_HAPPY_HOUR", times: 1 });
  const { model } = await openPage(String(atlanta));
  expect(shown()).toBe("Atlanta Buckhead");
  expect(model.isHappyHourDetailsLoading).toBe(true);
  await expect.poll(() => model.isHappyHourDetailsLoading).toBe(false);
  expect(shown()).toBe("Atlanta Buckhead");
  expect([inSession(), moves().length]).toEqual([atlanta, 1]);
});

it("selecting a restaurant moves the order, and shows the restaurant even if that fails", async () => {
  const { inSession, moves, openPage, root, sandbox, shown } = await openHappyHour(orlando);
  const { model, store } = await openPage(String(orlando));
  expect(moves()).toEqual([]);
  model.categoriesDisclaimer = "Not in Atlanta";
  await store.selectLocation({ restaurantNumber: atlanta });
  expect([shown(), inSession()]).toEqual(["Atlanta Buckhead", atlanta]);
  expect(root.menuList?.orderSettingsModel.selectedLocationStateForPreferredFlow).toBe("Georgia");
  expect(model.categoriesDisclaimer.size).toBe(0);

  model.isChangeLocationModalOpen = true;
  sandbox.faults.add({ effect: "refused", endpoint: "UPDATE_LOCATION", status: 500 });
  await store.selectLocation({ restaurantNumber: kissimmee });
  expect([shown(), inSession()]).toEqual(["Kissimmee West", atlanta]);
  expect(model).toMatchObject({
    isChangeLocationModalOpen: false,
    isHappyHourDetailsLoading: false,
  });
});

it("without a restaurant the picker opens, and a failed load shows an error", async () => {
  const { openPage, root, sandbox } = await openHappyHour();
  const { model, store } = await openPage();
  expect(model).toMatchObject({ isChangeLocationModalOpen: true, selectedRestaurantNumber: null });
  expect(sandbox.calls.to("GET_HAPPY_HOUR")).toEqual([]);

  sandbox.faults.add({ effect: "refused", endpoint: "GET_HAPPY_HOUR", status: 500, body: {} });
  await store.selectLocation({ restaurantNumber: atlanta });
  expect(model.isHappyHourDetailsLoading).toBe(false);
  const { title, subTitles } = root.appMessages;
  expect([title, subTitles]).toEqual([
    "Unexpected Error",
    ["Something went wrong. Please try again."],
  ]);
});

const short = { dayFormat: "SHORT", separator: "-", timeFormat: "SHORT" } as const;
const full = { dayFormat: "FULL", separator: " to ", timeFormat: "FULL" } as const;
const hours = (startTime: string, endTime: string, more = {}) => ({
  hourCode: "HH",
  dayOfWeek: 2,
  endDayOfWeek: 6,
  startTime,
  endTime,
  ...more,
});

it.each([
  [hours("03:00 PM", "06:00 PM"), short, "MON-FRI 3 - 6 PM"],
  [hours("03:00 PM", "06:30 PM"), full, "Monday to Friday 3:00PM - 6:30PM"],
  [hours("11:30 AM", "02:00 PM", { endDayOfWeek: 2 }), short, "MON 11:30 - 2 PM"],
  [hours("", "", { showMessageOnly: true, overrideMessage: "All day" }), short, "MON-FRI All day"],
])("hours are written in the brand's format: $2", (entry, format, text) => {
  expect(`${daysText(entry, format)} ${timesText(entry, format)}`).toBe(text);
});

it("each disclaimer of the categories above the disclaimer section is listed once", () => {
  const page: HappyHourSection[] = [
    { type: "CATEGORY", template: "ROW", categoryID: ["b", "a"] },
    { type: "DISCLAIMER" },
    { type: "CATEGORY", template: "ROW", categoryID: ["c"] },
  ];
  const categories = [
    { id: "a", legalDisclaimer: "21 or older" },
    { id: "b", legalDisclaimer: "21 or older" },
    { id: "c", legalDisclaimer: "Below the footer" },
    { id: "d", legalDisclaimer: "Not on the page" },
  ];
  expect([...disclaimersAbove(page, categories)]).toEqual(["21 or older"]);

  // The setter adds one disclaimer at a time.
  const model = new HappyHourModel();
  for (const { legalDisclaimer } of categories) model.categoriesDisclaimer = legalDisclaimer;
  expect(model.categoriesDisclaimer.size).toBe(3);
});
