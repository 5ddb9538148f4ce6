import { autorun } from "mobx";
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { loadStores, retryLostCalls, runTimersUntil, wait } from "vornix/core/testing/bad-network";
import { openTestApp } from "vornix/core/testing/test-app";
import { timeLabel } from "vornix/features/cart/times/time-labels";
import type { TimeModel } from "vornix/features/cart/times/time-model";
import type { Checkout } from "vornix/features/checkout/checkout";
import { openCheckout, seeConfirmation } from "vornix/features/checkout/testing/checkout-guest";
import {
  closeWithoutSaving,
  isSheetAsap,
  openTimeSheet,
  takeTime,
} from "vornix/features/checkout/view/time-sheet/time-sheet";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { putTogether } from "vornix/features/ordering/testing/open-menu-list";
import { offerDay } from "vornix/features/ordering/times/another-day";
import { returnToOwnTime } from "vornix/features/ordering/times/own-time";
import { pageStores } from "vornix/features/page-stores";
import { asapChoices } from "vornix/features/restaurants/order-settings/asap-choices";
import { saveChosenTime } from "vornix/features/restaurants/order-settings/view/save-time";
import { orderAt } from "vornix/features/restaurants/search/choose-restaurant";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { PlatformType } from "vornix/foundation/platform-type";
import { onDeviceClock } from "vornix/foundation/time-zones";
import { createRandom } from "../../../../../sandbox/frame/random";
import { slotsOn } from "../../../../../sandbox/world/kitchen";
import type { Order } from "../../../../../sandbox/world/orders";
import { findRestaurant, localTime } from "../../../../../sandbox/world/restaurants";

/**
 * `JOURNEYS=300 npx vitest run pickup-times` runs more journeys, and `SEED=17 JOURNEYS=1` repeats
 * journey 17.
 */
const journeys = Number(process.env.JOURNEYS ?? 12);
const firstSeed = Number(process.env.SEED ?? 1);
const seeds = Array.from({ length: journeys }, (_, index) => firstSeed + index);
const stepsOfEach = 60;

/** Restaurants with other hours, and in other time zones. */
const restaurants = [1001, 1003, 1008, 1011, 1012];
const dishes = [
  ["minestrone", "bowl"],
  ["tomato-soup", "cup"],
] as const;
const { restaurant, menuList, orderPayment, checkout, orderConfirmation } = pageStores;
const factories = { restaurant, menuList, orderPayment, checkout, orderConfirmation };
/** The pages, with their screen keys on the site. */
const pages = { menu: "Menu", checkout: "Checkout" };
type Page = keyof typeof pages;

const troubles = [
  { effect: "refused", status: 500 },
  { effect: "lost" },
  { effect: "slow", delay: 5000 },
  { effect: "late", delay: 5000 },
] as const;
const endpoints = ["SETPICKUP_TIME", "PICKUP_TIMES", "LOCATION_TIME", "INIT_DETAILS"] as const;

beforeAll(() => Promise.all([checkout.load?.(), orderConfirmation.load?.()]));
beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-05-01T16:00:00Z") });
  Logger.setWriter(() => {});
});
afterEach(() => {
  vi.useRealTimers();
});

/** Returns the order's time in the restaurant's time zone. */
function timeOf({ restaurant: number, due = 0 }: Order) {
  const place = findRestaurant("PQ", number);
  if (!place) throw new Error("The order has no restaurant");
  return localTime(place, due);
}

let placedOrders = 0;
afterAll(() => {
  console.log(`PLACED ${placedOrders}`);
  if (journeys > 1) expect(placedOrders).toBeGreaterThan(journeys / 4);
});

/** Thrown if the guest restarts the app, or reloads the page, in the middle of a step. */
const interrupted = new Error("The guest has restarted the app");

/** Changes when an order is picked up, again and again. Even seeds use the site. */
class PickupGuest {
  readonly diary: string[] = [];
  private readonly random: () => number;
  private readonly isOnSite: boolean;
  private readonly app: ReturnType<typeof openTestApp>;
  private page: Page = "menu";
  /** The page that the stores have opened last. */
  private route = "";
  /** The time that the checkout shows. */
  private shown = "";
  /** The time that the guest has saved last, unless something may have changed it since. */
  private saved = "";
  /** True if another device has changed the order since the checkout opened. */
  private isOutdated = false;
  private leaveCheckout = () => {};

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

  private note = (text: string) => void this.diary.push(text);
  private happens = (chance: number) => this.random() < chance;
  private oneOf = <Choice>(choices: readonly Choice[]) =>
    choices[Math.floor(this.random() * choices.length)];

  async travel() {
    await this.restart();
    for (let count = 0; count < stepsOfEach; count += 1) {
      const isEvent = this.happens(0.3);
      const [name, step] = this.oneOf(Object.entries(isEvent ? this.events : this[this.page]));
      this.note(`${this.page}: ${name}`);
      if (isEvent) this.saved = "";
      const [failure] = await handle(Promise.resolve(step()).then(() => this.answer()));
      if (failure) this.saved = "";
      if (failure && failure !== interrupted) throw failure;
    }
  }

  /** Presses a button, and waits until no spinner covers the page. The work may go on. */
  private async press(work: () => unknown) {
    const { root } = this.app;
    const { network } = root;
    inBackground((async () => work())());
    const isInterrupted = this.happens(0.04);
    for (let count = 0; count < 1000 && !isInterrupted; count += 1) {
      await wait(0.2);
      const isCovered = root.initInProgress || root.refreshInProgress || network.isNetworkBusy();
      const hasLeft = this.isOnSite && this.route;
      if (hasLeft || !(isCovered || network.networkFailed)) return;
    }
    this.note("  restarts");
    await wait(0.3);
    await this.restart();
    throw interrupted;
  }

  /** Starts the app, or loads a page of the site. */
  private async restart(page: Page = this.isOnSite ? this.page : "menu") {
    const { faults } = this.app.sandbox;
    this.leaveCheckout();
    await this.app.restart(async (root) => {
      // The network's timer would make the fake time advance in small steps.
      root.network.init = async () => {};
      retryLostCalls(root, false);
      await loadStores(root, this.isOnSite ? pages[page] : "DOVU");
    });
    faults.clear();
    faults.add({ effect: "slow", delay: 700, chance: 0.1 });
    faults.add({ effect: "late", delay: 700, chance: 0.1 });
    this.page = page;
    if (page === "checkout") await this.look();
  }

  private async open(page: Page) {
    if (this.isOnSite) return this.restart(page);
    this.leaveCheckout();
    if (this.page === "checkout") await this.app.root.orderPayment?.init();
    this.page = page;
    if (page === "checkout") await this.look();
  }

  private get store() {
    return this.app.root.menuList as MenuList;
  }
  private get checkoutStore() {
    return this.app.root.checkout as Checkout;
  }
  private get order() {
    return this.app.sandbox.world.orders.get(this.app.root.common.orderID ?? "");
  }

  /** Presses a button of each open dialog, and follows the opened page. */
  private async answer() {
    const { appMessages } = this.app.root;
    const model = this.app.root.menuList?.unavailableItemsModel;
    while (appMessages.showErrorDialog || model?.displayUnavailableItemIssueModal) {
      const { dialogOptions, showDateTimeSelection, showErrorDialog, title } = appMessages;
      const cancels = this.happens(0.3) && (!showErrorDialog || dialogOptions?.cancelBtnText);
      this.note(`  "${showErrorDialog ? title : "Sold out"}" ${cancels ? "cancel" : "ok"}`);
      // If the guest goes on without a dish, the order still gets the saved time.
      const isAboutDish = !showErrorDialog || title?.startsWith("Item");
      if (cancels || !isAboutDish || showDateTimeSelection) this.saved = "";
      if (showErrorDialog) {
        if (showDateTimeSelection && !cancels) await this.chooseInMenu();
        appMessages.showErrorDialog = false;
        const { cancelBtnOnClick, okBtnOnClick } = dialogOptions ?? {};
        await this.press(() => (cancels ? cancelBtnOnClick?.() : okBtnOnClick?.()));
      } else {
        const { unAvailableItems = [] } = model?.unavailableProducts ?? {};
        model?.setDisplayUnavailableItemIssueModal(false);
        await this.press(() =>
          cancels
            ? this.store.handleUnavailableItemsModalCancelClick()
            : this.store.handleUnavailableItemsModalCTAClick(unAvailableItems),
        );
      }
    }
    const { route } = this;
    this.route = "";
    if (route === "/commerce/checkout") await this.open("checkout");
    else if (route && this.page === "checkout") await this.open("menu");
  }

  private readonly events = {
    restart: () => this.restart(),
    "sign in": async () => {
      if (this.app.root.user.isLoggedIn) return;
      await this.app.root.user.doLogin();
      if (this.page === "checkout") await this.look();
    },
    "time passes": () => {
      vi.setSystemTime(Date.now() + this.oneOf([5, 20, 90, 600]) * 60_000);
    },
    "the order's time fills up": () => {
      const { order } = this;
      if (!order?.restaurant) return;
      // Without the next hour's times, ASAP isn't possible either.
      for (let slots = this.oneOf([1, 5]), time = timeOf(order); slots > 0; slots -= 1) {
        const slot = `${order.restaurant} ${time.format("YYYY-MM-DD HH:mm")}`;
        this.app.sandbox.world.fullSlots.add(slot);
        time.add(15, "minutes");
      }
    },
    "a dish sells out": () => {
      const soldOut = this.happens(0.5) ? [this.oneOf(dishes)[0]] : [];
      for (const number of restaurants) {
        this.app.sandbox.world.soldOut.set(number, new Set(soldOut));
      }
    },
    "another device changes the time": () => {
      const { order } = this;
      const place = findRestaurant("PQ", order?.restaurant);
      if (!order?.lines.length || !place) return;
      const { world } = this.app.sandbox;
      const isToday = this.happens(0.5);
      const day = localTime(place, world.clock.now()).add(isToday ? 0 : 1, "days");
      const slots = slotsOn(world, place, day);
      if (!slots.length) return;
      order.asap = isToday && this.happens(0.5);
      order.due = (order.asap ? slots[0] : this.oneOf(slots)).valueOf();
      this.isOutdated = true;
    },
    "a request fails": () => {
      const fault = { ...this.oneOf(troubles), endpoint: this.oneOf(endpoints), times: 1 };
      this.app.sandbox.faults.add(fault);
    },
  };

  /**
   * Chooses ASAP, or a time on a day, and selects it like the pages' buttons. Returns false if the
   * guest leaves instead.
   */
  private async choose(store: MenuList | Checkout, showDay: (day: Date) => Promise<unknown>) {
    const { timeModel } = store;
    const asap = timeModel.isCapacityError ? null : asapChoices(timeModel);
    if (asap) this.oneOf(asap).onPress();
    if (!isSheetAsap(store) && this.happens(0.5)) {
      const day = this.oneOf(timeModel.calendarDates.slice(0, 3));
      await this.press(() => showDay(day));
    }
    if (!timeModel.areSlotsAvailable || this.happens(0.3)) return false;
    takeTime(store, this.happens(0.8) ? this.oneOf(timeModel.availableSlots).startTime : null);
    const { startTimeInMs = 0 } = timeModel.currentTimeSlot ?? {};
    this.saved = isSheetAsap(store) ? "ASAP" : this.label(startTimeInMs, timeModel);
    this.note(`  ${this.saved}`);
    return true;
  }
  private chooseInMenu = () => this.choose(this.store, (day) => offerDay(this.store, day));
  private chooseInSheet = () =>
    this.choose(this.checkoutStore, (day) => {
      const { timeModel } = this.checkoutStore;
      timeModel.selectedCalendarDate = day;
      timeModel.selectedTimeSlotFromDD = null;
      return this.checkoutStore.fetchTimes();
    });

  private label = (time: number, { restaurantNow }: TimeModel) =>
    timeLabel(time, restaurantNow, { isWeb: this.isOnSite });

  private readonly menu = {
    "add a dish": async () => {
      const { store } = this;
      if (!store.restaurantNumber) return this.menu["go to another restaurant"]();
      if ((this.order?.lines.length ?? 0) > 2) return;
      const [dish, size] = this.oneOf(dishes);
      await putTogether(store, dish, size);
      await this.press(() => store.addToCart());
      const isAsked = store.orderSettingsModel.showOrderSettingsConfirmationModal;
      if (isAsked && (await this.chooseInMenu())) {
        await this.press(() => store.onLocationTimeConfirm());
      }
      this.saved = "";
    },
    "change the time": async () => {
      const { store } = this;
      if (!this.order) return;
      if (this.isOnSite) store.orderSettingsModel.showTimeSidebar = true;
      await this.press(() => returnToOwnTime(store));
      if (await this.chooseInMenu()) return this.press(() => saveChosenTime(store));
      store.orderSettingsModel.showTimeSidebar = false;
      await this.press(() => returnToOwnTime(store));
    },
    "go to another restaurant": () => {
      const restaurantNumber = this.oneOf(restaurants);
      this.saved = "";
      return this.press(() => orderAt(this.app.root, { restaurantNumber } as ListedRestaurant));
    },
    "check out": async () => {
      if (!this.order?.lines.length) return this.menu["add a dish"]();
      await this.press(() => this.store.callOrderDetailsOnCartOprn());
      await this.press(() => this.store.tryCheckout());
    },
  };

  /** Fills in the checkout's forms, and reads the order's time as long as the page is open. */
  private async look() {
    this.leaveCheckout();
    const [failure] = await handle(openCheckout(this.app, "pickup"));
    if (failure) return this.open("menu");
    this.isOutdated = false;
    const { checkoutStore } = this;
    const { timeModel } = checkoutStore;
    checkoutStore.payment.activePaymentTab = "payatrest";
    const stop = autorun(() => {
      this.shown = timeModel.displayDate ?? "";
    });
    this.leaveCheckout = () => {
      this.leaveCheckout = () => {};
      stop();
      if (timeModel.isTimeModalShown) closeWithoutSaving(checkoutStore);
    };
  }

  private readonly checkout = {
    "change the time": async () => {
      const { checkoutStore } = this;
      await this.press(() => openTimeSheet(checkoutStore));
      if (!checkoutStore.timeModel.isTimeModalShown) return;
      if (await this.chooseInSheet()) await this.press(() => checkoutStore.setNewPickupTime());
      else await this.press(() => closeWithoutSaving(checkoutStore));
    },
    "go back": () => this.open("menu"),
    "place the order": () => this.placeOrder(),
    "place the order at last": () => this.placeOrder(),
  };

  private async placeOrder() {
    const { checkoutStore, order } = this;
    const { appMessages } = this.app.root;
    let { saved, shown } = this;
    this.note(`  ${shown}`);
    await this.press(() => checkoutStore.submitOrder());
    const isNotSent = appMessages.showErrorDialog && appMessages.title === "Order Not Sent";
    if (isNotSent) expect(this.isOutdated).toBe(true);
    while (checkoutStore.timeModel.isTimeModalShown) {
      this.note("  The time is full");
      if (await this.chooseInSheet()) {
        saved = this.saved;
        shown = saved;
        await this.press(() => checkoutStore.resubmitOrderFromCapacityError());
      } else checkoutStore.cancelCapacityError();
    }
    this.saved = "";
    if (!order?.placed) return;
    expect(shown).toContain(saved);
    await this.compare(order, shown);
  }

  private async compare(order: Order, shown: string) {
    placedOrders += 1;
    const { root, sandbox } = this.app;
    const due = timeOf(order);
    const [, estimate] = /ASAP \((\d+) min/.exec(shown) ?? [];
    if (estimate) {
      const minutes = (due.valueOf() - sandbox.clock.now()) / 60_000;
      expect(Math.abs(minutes - Number(estimate))).toBeLessThan(30);
    } else {
      expect(shown).toBe(this.label(onDeviceClock(due).valueOf(), this.checkoutStore.timeModel));
    }
    await root.initComponent("OrderConfirmation");
    await root.orderConfirmation?.getLastOrderData(order.id);
    const { pickupTime } = root.orderConfirmation?.orderConfirmationModel.addressDetails ?? {};
    expect(pickupTime).toContain(due.format("h:mm A"));
    expect(pickupTime).toContain(due.format("MMM D"));
    await this.open("menu");
  }
}

test.each(seeds)(
  "in journey %i, orders are due when the checkout has shown",
  async (seed) => {
    const guest = new PickupGuest(seed);
    try {
      await runTimersUntil(guest.travel());
    } catch (failure) {
      console.log(`Journey ${seed}:\n${guest.diary.join("\n")}`);
      throw failure;
    }
  },
  600_000,
);
