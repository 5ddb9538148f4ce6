import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import type { Root } from "vornix/core/root";
import {
  AppCrash,
  loadStores,
  networkFaults,
  retryLostCalls,
  runTimersUntil,
  settled,
  wait,
} from "vornix/core/testing/bad-network";
import { openTestApp } from "vornix/core/testing/test-app";
import { pageStores } from "vornix/features/page-stores";
import { siteStores } from "vornix/features/site-stores";
import { Logger } from "vornix/foundation/logger";
import { createRandom } from "../../../../../sandbox/frame/random";
import { thingsForLocker, thingsToSend } from "./testing/things-to-send";

/** `THINGS=2000 npx vitest run things-to-send` sends more things. */
const things = Number(process.env.THINGS ?? 20);
const firstSeed = Number(process.env.SEED ?? 1);
const thingsOfEach = 20;
const factories = { ...pageStores, ...siteStores };

// Loads lazy code first: with fake timers, it would finish at a different moment in each run.
beforeAll(() => Promise.all(Object.values(factories).map((factory) => factory.load?.())));
beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  Logger.setWriter(() => {});
});

/**
 * A simulated guest who sends each thing once or twice, and retries only after a lost connection.
 */
class Sender {
  readonly wrong: string[] = [];
  /** The outcome of each thing: "done", "failed", "unsure", or "dead" if the app has ended. */
  readonly ends: string[] = [];
  readonly app: ReturnType<typeof openTestApp>;
  private readonly hasLocker: boolean;
  private readonly random: () => number;
  private readonly crash: AppCrash;
  private stopReactions = () => {};

  constructor(private readonly seed: number) {
    this.random = createRandom(seed);
    this.hasLocker = seed % 4 === 0;
    this.app = openTestApp({ seed, brand: this.hasLocker ? "QN" : "PQ", factories });
    this.crash = new AppCrash(this.app.sandbox);
  }

  async spendDay() {
    await this.openApp();
    const kinds = Object.entries(this.hasLocker ? thingsForLocker : thingsToSend);
    for (let index = 0; index < thingsOfEach; index += 1) {
      await this.signIn();
      await this.send(...kinds[(this.seed * thingsOfEach + index) % kinds.length]);
      this.app.sandbox.faults.clear();
      await settled();
    }
    this.stopReactions();
  }

  private async signIn() {
    const { app } = this;
    if (app.root.user.isLoggedIn) return;
    app.mockSignIn("ana@example.com");
    await app.root.user.doLogin();
    await settled();
  }

  private openApp = () =>
    this.app.restart(async (root: Root) => {
      this.stopReactions();
      // The network store's timer would make the fake time advance in small steps.
      root.network.init = async () => {};
      this.stopReactions = retryLostCalls(root);
      await loadStores(root);
      await root.user.trySilentLogin();
    });

  /** Closes the dialogs one after another, and returns their texts. */
  private async readDialogs() {
    const { appMessages } = this.app.root;
    const read: string[] = [];
    while (appMessages.showErrorDialog && read.length < 10) {
      read.push(`${appMessages.title}: ${appMessages.subTitles}`);
      appMessages.showErrorDialog = false;
      await wait(1);
    }
    return read;
  }

  private async send(name: string, prepare: (typeof thingsToSend)[string]) {
    const { app } = this;
    const { calls, faults, world } = app.sandbox;
    // The server would reject a second waitlist entry or reservation.
    world.parties.clear();
    world.bookings.clear();
    const { sends, press, look } = await prepare(app);
    const [endpoint, method] = sends;
    app.root.appMessages.showErrorDialog = false;
    calls.clear();
    const trouble = networkFaults[Math.floor(this.random() * networkFaults.length)];
    faults.add({ ...trouble, endpoint, method: method as "POST", times: 1 });
    for (const other of networkFaults) faults.add({ ...other, chance: 0.1 / networkFaults.length });

    const isLucky = this.random() < 0.8;
    const callsLeft = isLucky ? Number.POSITIVE_INFINITY : Math.ceil(this.random() * 4);
    const presses = Promise.all([press(), this.random() < 0.3 && press()]);
    const told = await this.crash.during(presses, callsLeft);
    const read = await this.readDialogs();
    const isUnsure = read.some((text) => text.startsWith("Not Confirmed Yet"));
    const end =
      told === "dead" ? "dead" : told.some(Boolean) ? "done" : isUnsure ? "unsure" : "failed";
    faults.clear();
    await settled();
    const times = calls.to(endpoint, method).filter(({ succeeded }) => succeeded).length;
    this.ends.push(end);
    const seen = end === "failed" && look ? await look() : 0;
    const isTrue = { dead: true, unsure: true, done: times === 1, failed: times === seen }[end];
    if (times > 1 || !isTrue) {
      this.wrong.push(
        `Guest ${this.seed}, ${name}: ${end}, "${read}", ${times} times (${JSON.stringify(trouble)})`,
      );
    }
    if (end === "dead") await this.openApp();
  }
}

test(`of ${things} things sent over a bad network, none arrives twice, and the app reports no wrong result`, async () => {
  Logger.setWriter(() => {});
  const wrong: string[] = [];
  const ends: string[] = [];
  for (let seed = firstSeed; ends.length < things; seed += 1) {
    vi.setSystemTime("2026-05-01T16:00:00Z");
    const guest = new Sender(seed);
    await runTimersUntil(guest.spendDay());
    wrong.push(...guest.wrong);
    ends.push(...guest.ends);
    guest.app.root.clearAll();
  }
  expect(wrong).toEqual([]);
}, 3_600_000);
