import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import { loadStores, retryLostCalls, runTimersUntil, wait } from "vornix/core/testing/bad-network";
import { openTestApp } from "vornix/core/testing/test-app";
import type { Checkout } from "vornix/features/checkout/checkout";
import {
  openCheckout,
  press,
  seeConfirmation,
  waysToPay,
} from "vornix/features/checkout/testing/checkout-guest";
import type { Delivery } from "vornix/features/delivery/delivery";
import { pickAddress, suggestedPlaces } from "vornix/features/delivery/view/address/pick-address";
import { closeDeliveryError } from "vornix/features/delivery/view/refusals/current-delivery-error";
import { pageStores } from "vornix/features/page-stores";
import { Logger } from "vornix/foundation/logger";
import { PlatformType } from "vornix/foundation/platform-type";
import { createRandom } from "../../../../../sandbox/frame/random";
import { dishId } from "../../../../../sandbox/world/menu/catalogue";
import type { Order } from "../../../../../sandbox/world/orders";

/**
 * `JOURNEYS=300 npx vitest run deliveries` runs more journeys, and `SEED=17 JOURNEYS=1` repeats
 * journey 17.
 */
const journeys = Number(process.env.JOURNEYS ?? 12);
const firstSeed = Number(process.env.SEED ?? 1);
const seeds = Array.from({ length: journeys }, (_, index) => firstSeed + index);
const stepsOfEach = 80;

const addresses = ["12 Main Street, Orlando", "12 Main Street, Tampa", "500 Bay Road, Orlando"];
const { restaurant, menuList, delivery, orderPayment, checkout } = pageStores;
const factories = { restaurant, menuList, delivery, orderPayment, checkout };
/** The pages, with their screen keys on the site. */
const pages = { menu: "Menu", address: "ToGoDelivery", checkout: "Checkout" };
type Page = keyof typeof pages;

beforeAll(() => checkout.load?.());
beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-05-01T16:00:00Z") });
  Logger.setWriter(() => {});
});
afterEach(() => {
  vi.useRealTimers();
});

let placedOrders = 0;
afterAll(() => {
  if (journeys > 1) expect(placedOrders).toBeGreaterThan(journeys / 4);
});

const nameOf = (street?: string, city?: string) => [street, city].join(", ");
const addressOf = (order?: Order) => nameOf(order?.delivery?.address1, order?.delivery?.city);

/** Has orders delivered, and changes where they go again and again. Even seeds use the site. */
class DeliveryGuest {
  readonly diary: string[] = [];
  private readonly random: () => number;
  private readonly isOnSite: boolean;
  private readonly app: ReturnType<typeof openTestApp>;
  private page: Page = "menu";
  /** The page that the stores have opened last. */
  private route = "";
  private texts = 0;
  /** The suite typed at the checkout, until the address page or another device changes it. */
  private suite: string | undefined;
  /** The courier's instructions, and the address for which they were typed. */
  private note = { address: "", text: "" };
  /** True if another device has changed the order since the checkout opened. */
  private isOutdated = false;

  constructor(seed: number) {
    this.random = createRandom(seed);
    this.isOnSite = seed % 2 === 0;
    const open = (path?: string | null, params?: unknown) => {
      this.route = path ?? "";
      if (path === "/commerce/order-confirmation") void seeConfirmation(this.app, params);
    };
    const PLATFORM_TYPE = this.isOnSite ? PlatformType.WEB : PlatformType.APP;
    const platform = { PLATFORM_TYPE, navigateToRoute: open, redirectToURL: open, goToURL: open };
    this.app = openTestApp({ seed, factories, platform });
    this.app.mockSignIn("ana@example.com");
  }

  private oneOf = <Choice>(choices: readonly Choice[]) =>
    choices[Math.floor(this.random() * choices.length)];
  /** Returns a new text that names the address for which it is typed. */
  private textFor = (address: string) => `${address} ${++this.texts}`;

  async travel() {
    await this.restart("menu");
    for (let count = 0; count < stepsOfEach; count += 1) {
      const steps = Object.entries(this.random() < 0.3 ? this.anywhere : this[this.page]);
      const [name, step] = this.oneOf(steps);
      this.diary.push(`${this.page}: ${name}`);
      await step();
      await wait(2);
      closeDeliveryError(this.app.root);
      this.app.root.appMessages.showErrorDialog = false;
    }
  }

  /** Starts the app, or loads a page of the site. */
  private async restart(page: Page) {
    await this.app.restart(async (root) => {
      // The network's timer would make the fake time advance in small steps.
      root.network.init = async () => {};
      retryLostCalls(root, false);
      await loadStores(root, this.isOnSite ? pages[page] : "DOVU");
    });
    this.page = page;
    if (page === "checkout") await this.look();
  }

  private async open(page: Page) {
    if (this.page === "checkout") await this.app.root.orderPayment?.init();
    if (this.isOnSite) return this.restart(page);
    this.page = page;
    if (page === "checkout") await this.look();
  }

  private get order() {
    return this.app.sandbox.world.orders.get(this.app.root.common.orderID ?? "");
  }

  private readonly anywhere = {
    "open the menu": () => this.open("menu"),
    "open the address page": () => this.open("address"),
    restart: () => this.restart(this.isOnSite ? this.page : "menu"),
    "sign in": async () => {
      if (this.app.root.user.isLoggedIn) return;
      await this.app.root.user.doLogin();
      if (this.page === "checkout") await this.look();
    },
    "time passes": () => {
      vi.setSystemTime(Date.now() + this.oneOf([8, 20]) * 60_000);
    },
    "another device changes the address": () => {
      const { order } = this;
      if (order?.type !== 6) return;
      const address = this.oneOf(addresses);
      const [address1, city] = address.split(", ");
      order.delivery = { ...order.delivery, address1, city, address2: this.textFor(address) };
      order.restaurant = city === "Tampa" ? 1003 : 1001;
      this.suite = undefined;
      this.isOutdated = this.page === "checkout";
    },
  };

  private readonly menu = {
    "check out": async () => {
      if (this.order?.type !== 6) return this.open("address");
      if (this.isOnSite) await this.restart("menu");
      const { menuList, user } = this.app.root;
      if (!this.order.lines.length) {
        const [productId, restaurantNum] = [dishId("minestrone"), String(this.order.restaurant)];
        const soup = { productId, skuId: [`${productId}/bowl`], selectedIds: [], quantity: 1 };
        await ApiServices.Cart.addItem(null, { ...soup, restaurantNum });
        await user.updateSession();
      }
      await menuList?.callOrderDetailsOnCartOprn();
      this.route = "";
      await menuList?.tryCheckout();
      if (this.route === "/commerce/checkout") await this.open("checkout");
    },
  };

  private get delivery() {
    return this.app.root.delivery as Delivery;
  }

  /** What the address page shows. */
  private entered() {
    const { selectedUserLocation: place, suiteOrApartmentNumber } = this.delivery.deliveryModel;
    const address = nameOf(place?.addressLine1, place?.city);
    return { address, suite: suiteOrApartmentNumber };
  }

  private readonly address = {
    "choose an address": async () => {
      const { delivery } = this;
      await delivery.searchAddressSuggestions(this.oneOf(addresses));
      pickAddress(delivery.deliveryModel, suggestedPlaces(delivery.deliveryModel)[0]);
    },
    "type or delete the suite": () => {
      const { deliveryModel: model, rootStore } = this.delivery;
      if (!model.isAddressSelected) return;
      model.suiteOrApartmentNumber = this.oneOf([this.textFor(this.entered().address), ""]);
      rootStore.user.userProfileModel.setSuiteSynced("false");
      this.suite = undefined;
    },
    confirm: async () => {
      const { delivery } = this;
      if (!delivery.deliveryModel.isContinueButtonEnabled) return;
      const entered = this.entered();
      await delivery.onDeliveryAddressContinue();
      this.route = "";
      await delivery.confirmTogoDelivery();
      if (this.route !== "/menu") return;
      this.suite = undefined;
      const { address2: suite } = this.order?.delivery ?? {};
      expect({ address: addressOf(this.order), suite }).toEqual(entered);
      await this.open("menu");
    },
  };

  private get store() {
    return this.app.root.checkout as Checkout;
  }

  /** What the checkout shows. */
  private shown() {
    const { locationModel, orderInstructionModel: model } = this.store;
    const { address1, address2: suite = "", city } = locationModel.deliveryAddress ?? {};
    const arrival = model.togoDeliveryQuote?.dropOffEta;
    return { address: nameOf(address1, city), suite, text: model.driverInstructions, arrival };
  }

  /** Fills in the checkout's forms, and compares it with what the guest has entered. */
  private async look() {
    await openCheckout(this.app, "to-go delivery");
    this.isOutdated = false;
    const address = addressOf(this.order);
    if (this.note.address !== address) this.note = { address, text: "" };
    const suite = this.suite ?? this.order?.delivery?.address2;
    expect(this.shown()).toMatchObject({ address, suite, text: this.note.text });
    if (suite) expect(suite).toContain(address);
  }

  private readonly checkout = {
    "type or delete the suite": () => {
      const { locationModel } = this.store;
      const address2 = this.oneOf([this.textFor(this.shown().address), ""]);
      locationModel.deliveryAddress = { ...locationModel.deliveryAddress, address2 };
      if (!this.isOutdated) this.suite = address2;
    },
    "type instructions": () => {
      const { address } = this.shown();
      this.note = { address, text: this.textFor(address) };
      this.store.orderInstructionModel.driverInstructions = this.note.text;
    },
    "place the order": () => this.placeOrder(),
  };

  private async placeOrder() {
    const { app, store, order } = this;
    const { appMessages } = app.root;
    const { faults } = app.sandbox;
    const effect = this.oneOf([undefined, "refused", "lost", "unreachable"] as const);
    if (effect) faults.add({ effect, endpoint: "SUBMIT_ORDER", times: 1 });
    const checkout = { store, payment: store.payment };
    waysToPay.PayPal.choose(checkout);
    const shown = this.shown();
    await press(checkout, waysToPay.PayPal);
    await wait(1);
    const isNotSent = appMessages.showErrorDialog && appMessages.title === "Order Not Sent";
    if (isNotSent || order?.placed) expect(isNotSent).toBe(this.isOutdated);
    const isRefused = effect === "refused" && !faults.list().length;
    faults.clear();
    // The services may keep the suite of an order that they refuse.
    if (isRefused && order?.delivery) order.delivery.address2 = shown.suite;
    if (!order?.placed) return;
    placedOrders += 1;
    const { address2 = order.delivery?.address2, driverInstructions: text } = order.placed.request;
    const arrival = order.quote?.dropOffEta;
    expect({ address: addressOf(order), suite: address2, text, arrival }).toEqual(shown);
    this.suite = undefined;
    this.note = { address: "", text: "" };
    await this.open("menu");
  }
}

test.each(seeds)(
  "in journey %i, couriers go where the checkout has shown",
  async (seed) => {
    const guest = new DeliveryGuest(seed);
    try {
      await runTimersUntil(guest.travel());
    } catch (failure) {
      console.log(`Journey ${seed}:\n${guest.diary.join("\n")}`);
      throw failure;
    }
  },
  600_000,
);
