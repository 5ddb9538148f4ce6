import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { runTimersUntil } from "vornix/core/testing/bad-network";
import { pageStores } from "vornix/features/page-stores";
import { Logger } from "vornix/foundation/logger";
import { AccountActivity } from "./testing/activities/account-activity";
import { CheckActivity } from "./testing/activities/check-activity";
import { OrderActivity } from "./testing/activities/order-activity";
import { TableActivity } from "./testing/activities/table-activity";
import { TimeActivity } from "./testing/activities/time-activity";
import { WaitlistActivity } from "./testing/activities/waitlist-activity";
import { WineActivity } from "./testing/activities/wine-activity";
import { SimulatedGuest } from "./testing/simulated-guest";

/**
 * `JOURNEYS=300 npx vitest run journeys` runs more journeys, and `SEED=17 JOURNEYS=1` repeats
 * journey 17.
 */
const journeys = Number(process.env.JOURNEYS ?? 5);
const firstSeed = Number(process.env.SEED ?? 1);
const seeds = Array.from({ length: journeys }, (_, index) => firstSeed + index);
const stepsOfEach = 25;
const changesOfEach = 12;

// Loads lazy code first: with fake timers, it would finish at a different moment in each run.
beforeAll(() => Promise.all(Object.values(pageStores).map((factory) => factory.load?.())));
beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-05-01T21:00:00Z") });
});
afterEach(() => {
  vi.useRealTimers();
  Logger.setWriter(() => {});
});

async function travel(guest: SimulatedGuest) {
  const orders = new OrderActivity(guest);
  const accounts = new AccountActivity(guest);
  const activities = [
    orders,
    new WaitlistActivity(guest),
    new TableActivity(guest),
    accounts,
    new CheckActivity(guest),
    new WineActivity(guest, accounts, orders),
  ];
  await guest.openApp();
  await guest.rest();
  const flagsOfIdleApp = guest.busyFlags();
  guest.spoilNetwork();
  for (let count = 0; count < stepsOfEach; count += 1) {
    const open = [orders, ...activities].map((activity) => Object.entries(activity.steps()));
    const [name, step] = guest.oneOf(guest.oneOf(open.filter(({ length }) => length)));
    await guest.take(name, step);
    await guest.closeDialogs();
  }
  await guest.rest();
  expect(flagsOfIdleApp).toEqual(expect.arrayContaining(guest.busyFlags()));
  for (const activity of activities) await activity.compare();
}

/**
 * Changes an order again and again. A change may fail, but the order must keep the time that the
 * app shows.
 */
async function changeOrder(guest: SimulatedGuest) {
  const activity = new TimeActivity(guest);
  await guest.openApp();
  await activity.begin();
  const { faults } = guest.app.sandbox;
  for (let count = 0; count < changesOfEach; count += 1) {
    faults.add({ effect: "slow", delay: 700, chance: 0.15 });
    faults.add({ effect: "late", delay: 700, chance: 0.15 });
    const [name, step] = guest.oneOf(Object.entries(activity.steps()));
    const isAlive = await guest.take(name, step);
    await activity.settle();
    faults.clear();
    // Requests of the ended app may arrive after the new one has loaded its session.
    if (!isAlive) {
      await guest.root.user.refreshSessionDetails();
      await activity.settle();
    }
    await activity.compare();
  }
}

async function play(guest: SimulatedGuest, travel: (guest: SimulatedGuest) => Promise<void>) {
  Logger.setWriter(() => {});
  try {
    await runTimersUntil(travel(guest));
  } catch (failure) {
    console.log(`Journey ${guest.seed}:\n${guest.diary.join("\n")}`);
    throw failure;
  } finally {
    guest.leave();
  }
}

test.each(seeds)(
  "after journey %i, the app shows what the server has",
  (seed) => play(new SimulatedGuest(seed, seed % 3 ? "PQ" : "QN"), travel),
  600_000,
);

test.each(seeds)(
  "in journey %i, the order is sent with the shown time after each change",
  (seed) => play(new SimulatedGuest(seed, "PQ"), changeOrder),
  600_000,
);
