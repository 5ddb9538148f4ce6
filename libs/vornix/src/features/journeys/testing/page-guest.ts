import { afterAll, afterEach, beforeEach, expect, test, vi } from "vitest";
import type { StoreFactories } from "vornix/core/page-stores";
import { loadStores, retryLostCalls, runTimersUntil } from "vornix/core/testing/bad-network";
import { openTestApp } from "vornix/core/testing/test-app";
import { seeConfirmation } from "vornix/features/checkout/testing/checkout-guest";
import { Logger } from "vornix/foundation/logger";
import { PlatformType } from "vornix/foundation/platform-type";
import { createRandom } from "../../../../../../sandbox/frame/random";

/**
 * `JOURNEYS=300 npx vitest run deliveries` runs more journeys, and `SEED=17 JOURNEYS=1` repeats
 * journey 17.
 */
const journeys = Number(process.env.JOURNEYS ?? 12);
const firstSeed = Number(process.env.SEED ?? 1);
const seeds = Array.from({ length: journeys }, (_, index) => firstSeed + index);

/** A simulated guest who goes from page to page: on the site if the seed is even, else in the app. */
export abstract class PageGuest<Page extends string> {
  /** A log of the guest's steps, which is printed if the journey fails. */
  readonly diary: string[] = [];
  placedOrders = 0;
  protected readonly isOnSite: boolean;
  protected readonly app: ReturnType<typeof openTestApp>;
  protected abstract page: Page;
  /** The page that the stores have opened last. */
  protected route = "";
  /** Called when the stores open a page. */
  protected follow() {}
  private readonly random: () => number;

  /** `screenKeys` are those of the site's pages. */
  constructor(
    seed: number,
    factories: StoreFactories,
    private readonly screenKeys: Record<Page, string>,
  ) {
    this.random = createRandom(seed);
    this.isOnSite = seed % 2 === 0;
    const open = (path?: string | null, params?: unknown) => {
      this.route = path ?? "";
      this.follow();
      if (path === "/commerce/order-confirmation") void seeConfirmation(this.app, params);
    };
    const PLATFORM_TYPE = this.isOnSite ? PlatformType.WEB : PlatformType.APP;
    const platform = { PLATFORM_TYPE, navigateToRoute: open, redirectToURL: open, goToURL: open };
    this.app = openTestApp({ seed, factories, platform });
  }

  abstract travel(): Promise<void>;

  protected note = (text: string) => void this.diary.push(text);
  protected happens = (chance: number) => this.random() < chance;
  protected oneOf = <Choice>(choices: readonly Choice[]) =>
    choices[Math.floor(this.random() * choices.length)];

  protected get order() {
    return this.app.sandbox.world.orders.get(this.app.root.common.orderID ?? "");
  }

  /** Starts the app, or loads a page of the site. */
  protected async load(page: Page) {
    // An ended app sends nothing more. Its waiting changes would use the new app's connection.
    this.app.root.user.getTokenSilentIfLoggedIn = () => new Promise(() => {});
    await this.app.restart(async (root) => {
      // The network's timer would make the fake time advance in small steps.
      root.network.init = async () => {};
      retryLostCalls(root, false);
      // A restarted app has a new sign-in page.
      this.app.mockSignIn("ana@example.com");
      await loadStores(root, this.isOnSite ? this.screenKeys[page] : "DOVU");
    });
    this.page = page;
    // The former app may have opened a page at its end.
    this.route = "";
  }
}

/** Adds a test for each journey. */
export function testJourneys(name: string, Guest: new (seed: number) => PageGuest<string>) {
  let placedOrders = 0;
  beforeEach(() => {
    vi.useFakeTimers({ now: new Date("2026-05-01T16:00:00Z") });
    Logger.setWriter(() => {});
  });
  afterEach(() => {
    vi.useRealTimers();
  });
  afterAll(() => {
    if (journeys > 1) expect(placedOrders).toBeGreaterThan(journeys / 4);
  });

  test.each(seeds)(
    name,
    async (seed) => {
      const guest = new Guest(seed);
      try {
        await runTimersUntil(guest.travel());
      } catch (failure) {
        console.log(`Journey ${seed}:\n${guest.diary.join("\n")}`);
        throw failure;
      }
      placedOrders += guest.placedOrders;
    },
    600_000,
  );
}
