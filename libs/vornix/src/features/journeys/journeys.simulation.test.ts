import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { throughTime } from "vornix/core/testing/bad-network";
import { Logger } from "vornix/foundation/logger";
import { pageStores } from "../page-stores";
import { AccountRoad } from "./testing/roads/account-road";
import { CheckRoad } from "./testing/roads/check-road";
import { OrderRoad } from "./testing/roads/order-road";
import { TableRoad } from "./testing/roads/table-road";
import { TimeRoad } from "./testing/roads/time-road";
import { WaitlistRoad } from "./testing/roads/waitlist-road";
import { WineRoad } from "./testing/roads/wine-road";
import { Traveller } from "./testing/traveller";

/** `JOURNEYS=300 npx vitest run journeys` finds more; `SEED=17` plays one again, and tells of it. */
const journeys = Number(process.env.JOURNEYS ?? 5);
const only = Number(process.env.SEED);
const seeds = only ? [only] : Array.from({ length: journeys }, (_, index) => index + 1);
const stepsOfEach = 25;
const changesOfEach = 12;

// Code that loads while a clock runs at will would come at another moment each time.
beforeAll(() => Promise.all(Object.values(pageStores).map((factory) => factory.load?.())));
beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-05-01T21:00:00Z") });
});
afterEach(() => {
  vi.useRealTimers();
  Logger.setWriter(() => {});
});

async function travel(guest: Traveller) {
  const orders = new OrderRoad(guest);
  const accounts = new AccountRoad(guest);
  const roads = [
    orders,
    new WaitlistRoad(guest),
    new TableRoad(guest),
    accounts,
    new CheckRoad(guest),
    new WineRoad(guest, accounts, orders),
  ];
  await guest.openApp();
  await guest.rest();
  const flagsOfIdleApp = guest.busyFlags();
  guest.spoilNetwork();
  for (let count = 0; count < stepsOfEach; count += 1) {
    const open = [orders, ...roads].map((road) => Object.entries(road.steps()));
    const [name, step] = guest.oneOf(guest.oneOf(open.filter(({ length }) => length)));
    await guest.take(name, step);
    await guest.closeDialogs();
  }
  await guest.rest();
  expect(flagsOfIdleApp).toEqual(expect.arrayContaining(guest.busyFlags()));
  for (const road of roads) await road.compare();
}

/** Each change of an order may come to nothing, but never to another time than its guest reads. */
async function waver(guest: Traveller) {
  const road = new TimeRoad(guest);
  await guest.openApp();
  await road.begin();
  const { faults } = guest.app.sandbox;
  for (let count = 0; count < changesOfEach; count += 1) {
    faults.add({ effect: "slow", delay: 700, chance: 0.15 });
    faults.add({ effect: "late", delay: 700, chance: 0.15 });
    const [name, step] = guest.oneOf(Object.entries(road.steps()));
    const isAlive = await guest.take(name, step);
    await road.settle();
    faults.clear();
    // What an app sends as it ends may arrive when the next one has asked for the session.
    if (!isAlive) {
      await guest.root.user.refreshSessionDetails();
      await road.settle();
    }
    await road.compare();
  }
}

async function play(guest: Traveller, travel: (guest: Traveller) => Promise<void>) {
  Logger.setWriter(() => {});
  try {
    await throughTime(travel(guest));
  } catch (failure) {
    console.log(`Journey ${guest.seed}:\n${guest.diary.join("\n")}`);
    throw failure;
  } finally {
    guest.leave();
  }
}

test.each(seeds)(
  "journey %i ends with a guest who knows where they stand",
  (seed) => play(new Traveller(seed, seed % 3 ? "PQ" : "QN"), travel),
  600_000,
);

test.each(seeds)(
  "journey %i goes out for the time that its guest reads, after each change",
  (seed) => play(new Traveller(seed, "PQ"), waver),
  600_000,
);
