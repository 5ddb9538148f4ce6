import { autorun } from "mobx";
import moment from "moment";
import { beforeAll, expect, vi } from "vitest";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { wait } from "vornix/core/testing/bad-network";
import { timeLabel } from "vornix/features/cart/times/time-labels";
import type { Checkout } from "vornix/features/checkout/checkout";
import { fillCart, openCheckout, waysToPay } from "vornix/features/checkout/testing/checkout-guest";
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
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { onDeviceClock } from "vornix/foundation/time-zones";
import { slotsOn } from "../../../../../sandbox/world/kitchen";
import type { Order } from "../../../../../sandbox/world/orders";
import { findRestaurant, localTime } from "../../../../../sandbox/world/restaurants";
import { PageGuest, testJourneys } from "./testing/page-guest";

const stepsOfEach = 60;

/** Restaurants with other hours, and in other time zones. */
const restaurants = [1001, 1003, 1008, 1011, 1012];
/** The paella has to be ordered a day ahead, so not every time is possible. */
const dishes = [
  ["minestrone", "bowl"],
  ["seafood-paella", "regular"],
] as const;
const { restaurant, menuList, orderPayment, checkout, orderConfirmation } = pageStores;
const factories = { restaurant, menuList, orderPayment, checkout, orderConfirmation };
const pages = { menu: "Menu", checkout: "Checkout" };
const troubles = [
  { effect: "refused", status: 500 },
  { effect: "lost" },
  { effect: "slow", delay: 5000 },
  { effect: "late", delay: 5000 },
] as const;
const endpoints = ["SETPICKUP_TIME", "PICKUP_TIMES", "LOCATION_TIME", "INIT_DETAILS"] as const;

beforeAll(() => Promise.all([checkout.load?.(), orderConfirmation.load?.()]));

/** Thrown if the guest restarts the app, or reloads the page, in the middle of a step. */
const interrupted = new Error("The guest has restarted the app");

const isBrought = (order?: Order) => order?.type === ORDER_TYPES.CATERING_DELIVERY;

/** Changes the time of pickups and catering, again and again. */
class TimeGuest extends PageGuest<keyof typeof pages> {
  protected page: keyof typeof pages = "menu";
  /** The time that the checkout shows. */
  private shown = "";
  /** "ASAP" or the time of day that the guest has saved last. Empty if it may have changed since. */
  private saved = "";
  /** True if another device has changed the order since the checkout has loaded it. */
  private isOutdated = false;
  private leaveCheckout = () => {};

  constructor(seed: number) {
    super(seed, factories, pages);
  }

  async travel() {
    await this.restart();
    for (let count = 0; count < stepsOfEach; count += 1) {
      const isEvent = this.happens(0.3);
      const steps = Object.entries(isEvent ? this.events : this[this.page]);
      // Guests often go straight on once they, or another device, have changed the time.
      const goesOn = !isEvent && (this.saved || this.isOutdated) && this.happens(0.6);
      const [name, step] = goesOn ? steps[steps.length - 1] : this.oneOf(steps);
      this.note(`${this.page}: ${name}`);
      if (isEvent) this.saved = "";
      const [failure] = await handle(Promise.resolve(step()).then(() => this.answer()));
      if (failure) this.saved = "";
      if (failure && failure !== interrupted) throw failure;
      if (this.saved && this.happens(0.5)) await this.compareSaved();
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
      const isLoading = root.initInProgress || root.reloadInProgress;
      const isCovered = isLoading || root.refreshInProgress || network.isNetworkBusy();
      const hasLeft = this.isOnSite && this.route;
      if (hasLeft || !(isCovered || network.networkFailed)) return;
    }
    this.note("  restarts");
    await wait(0.3);
    await this.restart();
    throw interrupted;
  }

  protected override follow() {
    // The menu stays open.
    if (this.page === "menu" && this.route === "/menu") this.route = "";
    this.leaveCheckout();
  }

  private async restart(page = this.isOnSite ? this.page : "menu") {
    const { faults } = this.app.sandbox;
    this.leaveCheckout();
    await this.load(page);
    // The order's time can pass at the checkout, as with a fast kitchen.
    const { configs } = this.app.root.common.appAttributes ?? {};
    Object.assign(configs ?? {}, { checkExpirationThreshold: "500" });
    faults.clear();
    faults.add({ effect: "slow", delay: 700, chance: 0.15 });
    faults.add({ effect: "late", delay: 700, chance: 0.15 });
    if (page === "checkout") await this.look();
  }

  private async open(page: keyof typeof pages) {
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
      if (showDateTimeSelection && !cancels) await this.chooseInMenu();
      if (cancels || !isAboutDish || showDateTimeSelection) this.saved = "";
      if (showErrorDialog) {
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
      const { asap, due = 0 } = this.order ?? {};
      const untilDue = Math.max(0, due - Date.now()) / 60_000;
      // The services choose the time of ASAP when the checkout begins.
      const isSet = asap && this.page === "checkout";
      const minutes = this.oneOf(isSet ? [5] : [5, 20, 90, 600, untilDue + 1]);
      vi.setSystemTime(Date.now() + minutes * 60_000);
    },
    "the order's time fills up": () => {
      const { order } = this;
      const place = this.placeOf(order);
      if (!place) return;
      // Without the next hour's times, ASAP isn't possible either.
      const time = localTime(place, order?.due ?? 0);
      for (let slots = this.oneOf([1, 5]); slots > 0; slots -= 1) {
        this.app.sandbox.world.fullSlots.add(`${place.number} ${time.format("YYYY-MM-DD HH:mm")}`);
        time.add(15, "minutes");
      }
    },
    "dishes take longer, or not": () => {
      this.app.sandbox.world.extraCookTime = this.oneOf([0, 30]);
    },
    "dishes sell out, or not": () => {
      const soldOut = this.oneOf([["minestrone"], []]);
      for (const number of restaurants) {
        this.app.sandbox.world.soldOut.set(number, new Set(soldOut));
      }
    },
    "another device changes the time": () => {
      const { order } = this;
      const place = this.placeOf(order);
      if (!order?.lines.length || !place) return;
      const { world } = this.app.sandbox;
      const isToday = !isBrought(order) && this.happens(0.5);
      const day = localTime(place, world.clock.now()).add(isToday ? 0 : 1, "days");
      const slots = slotsOn(world, place, day);
      if (!slots.length) return;
      order.asap = isToday && this.happens(0.5);
      order.due = (order.asap ? slots[0] : this.oneOf(slots)).valueOf();
      this.isOutdated = true;
    },
    "a request fails": () => {
      // The second one may load the day that the guest chooses in a sheet.
      const times = this.oneOf([1, 2]);
      const fault = { ...this.oneOf(troubles), endpoint: this.oneOf(endpoints), times };
      this.app.sandbox.faults.add(fault);
    },
  };

  private placeOf = (order?: Order) => findRestaurant("PQ", order?.restaurant);

  /** Waits until no request is running, and checks that the services have the saved time. */
  private async compareSaved() {
    await wait(15);
    await handle(this.answer());
    const { order, saved } = this;
    const place = this.placeOf(order);
    if (!saved || !order?.lines.length || !place) return;
    const time = localTime(place, order.due ?? 0).format("h:mm A");
    expect(order.asap ? "ASAP" : time).toBe(saved);
  }

  /**
   * Chooses ASAP, or a time on a day, and selects it like the pages' buttons. Returns false if the
   * guest leaves instead.
   */
  private async choose(store: MenuList | Checkout, showDay: (day: Date) => Promise<unknown>) {
    const { timeModel } = store;
    const chooseAsapOrNot = () => {
      const asap = timeModel.isCapacityError ? null : asapChoices(timeModel);
      if (asap) this.oneOf(asap).onPress();
    };
    chooseAsapOrNot();
    if (!isSheetAsap(store) && this.happens(0.7)) {
      const day = this.oneOf(timeModel.calendarDates.slice(0, 2));
      await this.press(() => showDay(day));
      chooseAsapOrNot();
    }
    if (!timeModel.areSlotsAvailable || this.happens(0.3)) return false;
    const { capacityDate } = timeModel.capacitySlotsResponse?.capacitySlots ?? {};
    expect(moment(timeModel.selectedDay).format("YYYY-MM-DD")).toBe(capacityDate);
    const { startTime } = this.oneOf(timeModel.availableSlots);
    takeTime(store, startTime);
    this.saved = isSheetAsap(store) ? "ASAP" : startTime;
    this.note(`  ${this.saved}`);
    if (this.app.sandbox.world.extraCookTime) this.saved = "";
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

  private readonly menu = {
    "add a dish": async (): Promise<void> => {
      const { store } = this;
      const { orderSettingsModel } = store;
      if (!store.restaurantNumber) return this.menu["go to another restaurant"]();
      const count = this.order?.lines.length ?? 0;
      if (count > 2) return this.menu["check out"]();
      if (!count && this.happens(0.5)) await this.orderCatering();
      for (const [dish, size] of dishes.slice(0, this.oneOf([1, 2]))) {
        await putTogether(store, dish, size);
        await this.press(() => store.addToCart());
        const isAsked = orderSettingsModel.showOrderSettingsConfirmationModal;
        if (isAsked && (await this.chooseInMenu())) {
          await this.press(() => store.onLocationTimeConfirm());
        }
        orderSettingsModel.showOrderSettingsConfirmationModal = false;
      }
      this.saved = "";
    },
    "change the time": async () => {
      const { store } = this;
      if (!this.order?.lines.length) return this.menu["add a dish"]();
      if (isBrought(this.order)) return;
      if (this.isOnSite) store.orderSettingsModel.showTimeSidebar = true;
      await this.press(() => returnToOwnTime(store));
      if (await this.chooseInMenu()) {
        await this.press(() => saveChosenTime(store));
        // If the checkout is already opening, nothing shows whether the time was refused.
        if (this.route) this.saved = "";
        return;
      }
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

  private async orderCatering() {
    // The phone app doesn't offer catering deliveries.
    const way = this.isOnSite && this.happens(0.5) ? "catering delivery" : "catering pickup";
    this.note(`  ${way}`);
    // The dish may be sold out.
    await ignoreFailure(fillCart(this.app, way));
    await ignoreFailure(this.app.root.user.updateSession());
  }

  /** Fills in the checkout's forms, and reads the order's time as long as the page is open. */
  private async look() {
    this.leaveCheckout();
    const way = isBrought(this.order) ? "catering delivery" : "pickup";
    const [failure, checkout] = await handle(openCheckout(this.app, way));
    if (failure) return this.open("menu");
    waysToPay[isBrought(this.order) ? "new card" : "at the restaurant"].choose(checkout);
    // The checkout opens even if the session couldn't be loaded again.
    const { asapSelected } = this.app.root.user.sessionDetails ?? {};
    if (asapSelected === this.order?.asap) this.isOutdated = false;
    const { timeModel } = checkout.store;
    const stop = autorun(() => {
      this.shown = timeModel.displayDate ?? "";
    });
    this.leaveCheckout = () => {
      this.leaveCheckout = () => {};
      stop();
      if (timeModel.isTimeModalShown) closeWithoutSaving(checkout.store);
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
  };

  private async placeOrder() {
    const { checkoutStore, order } = this;
    const { appMessages } = this.app.root;
    let { shown } = this;
    this.note(`  ${shown}`);
    const { calls } = this.app.sandbox;
    calls.clear();
    await this.press(() => checkoutStore.submitOrder());
    // Before it sends the order, the app asks whether another device has changed it.
    const sentAt = calls.all.indexOf(calls.to("SUBMIT_ORDER")[0]);
    const asked = calls.to("INIT_DETAILS").filter((call) => calls.all.indexOf(call) < sentAt);
    const isUnnoticed = this.isOutdated && asked.every(({ fault }) => fault);
    const isNotSent = appMessages.showErrorDialog && appMessages.title === "Order Not Sent";
    if (isNotSent) expect(this.isOutdated).toBe(true);
    while (checkoutStore.timeModel.isTimeModalShown) {
      this.note("  The time is full");
      if (await this.chooseInSheet()) {
        shown = this.saved;
        await this.press(() => checkoutStore.resubmitOrderFromCapacityError());
      } else checkoutStore.cancelCapacityError();
    }
    this.saved = "";
    if (order?.placed && !isUnnoticed) await this.compare(order, shown);
  }

  private async compare(order: Order, shown: string) {
    this.placedOrders += 1;
    const { root, sandbox } = this.app;
    const place = this.placeOf(order);
    if (!place) throw new Error("The order has no restaurant");
    const now = sandbox.clock.now();
    const due = localTime(place, order.due ?? 0);
    expect(due.valueOf()).toBeGreaterThan(order.placed?.at ?? 0);
    const [, estimate] = /ASAP \((\d+) min/.exec(shown) ?? [];
    if (estimate) {
      const minutes = (due.valueOf() - now) / 60_000;
      expect(Math.abs(minutes - Number(estimate))).toBeLessThan(30);
    } else {
      const [time, present] = [due, localTime(place, now)].map(onDeviceClock);
      expect(timeLabel(time, present, { isWeb: this.isOnSite })).toContain(shown);
    }
    await root.initComponent("OrderConfirmation");
    await root.orderConfirmation?.getLastOrderData(order.id);
    const { addressDetails, deliveryAddress } =
      root.orderConfirmation?.orderConfirmationModel ?? {};
    const time = isBrought(order) ? deliveryAddress?.deliveryTime : addressDetails?.pickupTime;
    expect(time).toContain(due.format("h:mm A"));
    expect(time).toContain(due.format("MMM D"));
    await this.open("menu");
  }
}

testJourneys("in journey %i, orders are due when the checkout has shown", TimeGuest);
