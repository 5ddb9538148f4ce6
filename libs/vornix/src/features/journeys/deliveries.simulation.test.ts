import moment from "moment";
import { beforeAll, expect, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import { wait } from "vornix/core/testing/bad-network";
import type { Checkout } from "vornix/features/checkout/checkout";
import { openCheckout, press, waysToPay } from "vornix/features/checkout/testing/checkout-guest";
import type { Delivery } from "vornix/features/delivery/delivery";
import { DeliveryModeType } from "vornix/features/delivery/delivery-model";
import { pickAddress, suggestedPlaces } from "vornix/features/delivery/view/address/pick-address";
import { closeDeliveryError } from "vornix/features/delivery/view/refusals/current-delivery-error";
import { pageStores } from "vornix/features/page-stores";
import { dishId } from "../../../../../sandbox/world/menu/catalogue";
import type { Order, Placement } from "../../../../../sandbox/world/orders";
import { PageGuest, testJourneys } from "./testing/page-guest";

const HOUR = 3_600_000;
const stepsOfEach = 80;

const addresses = ["12 Main Street, Orlando", "12 Main Street, Tampa", "500 Bay Road, Orlando"];
const { restaurant, menuList, delivery, orderPayment, checkout, orderConfirmation } = pageStores;
const factories = { restaurant, menuList, delivery, orderPayment, checkout, orderConfirmation };
const pages = { menu: "Menu", address: "ToGoDelivery", checkout: "Checkout" };

beforeAll(() => Promise.all([checkout.load?.(), orderConfirmation.load?.()]));
const nameOf = (street?: string, city?: string) => [street, city].join(", ");

/** Returns the time in the request that has placed an order, like "May 1 at 5:30 PM". */
function wishedTime({
  requestedPickupDate: date,
  requestedPickupTime: time,
}: Placement["request"]) {
  return moment(`${date} ${time}`, "MM/DD/YYYY hh:mm A").format("MMM D [at] h:mm A");
}
const addressOf = (order?: Order) => nameOf(order?.delivery?.address1, order?.delivery?.city);

/** Has orders delivered, and changes where they go, and on the site when, again and again. */
class DeliveryGuest extends PageGuest<keyof typeof pages> {
  protected page: keyof typeof pages = "menu";
  private texts = 0;
  /** The suite typed at the checkout, until the address page or another device changes it. */
  private suite: string | undefined;
  /** The courier's instructions, and the address for which they were typed. */
  private instructions = { address: "", text: "" };
  /** True if another device has changed the address since the checkout opened. */
  private isOutdated = false;
  /** True if another device has changed the time since the checkout opened. */
  private isLater = false;

  constructor(seed: number) {
    super(seed, factories, pages);
    this.app.sandbox.world.schedulesDeliveries = true;
  }

  /** Returns a new text that names the address for which it is typed. */
  private textFor = (address: string) => `${address} ${++this.texts}`;

  async travel() {
    await this.restart("menu");
    for (let count = 0; count < stepsOfEach; count += 1) {
      const steps = Object.entries(this.happens(0.3) ? this.anywhere : this[this.page]);
      const [name, step] = this.oneOf(steps);
      this.note(`${this.page}: ${name}`);
      await step();
      await wait(2);
      closeDeliveryError(this.app.root);
      this.app.root.appMessages.showErrorDialog = false;
    }
  }

  private async restart(page: keyof typeof pages) {
    await this.load(page);
    if (page === "checkout") await this.look();
  }

  private async open(page: keyof typeof pages) {
    if (this.page === "checkout") await this.app.root.orderPayment?.init();
    if (this.isOnSite) return this.restart(page);
    this.page = page;
    if (page === "checkout") await this.look();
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
    "another device chooses another time": () => {
      const { order } = this;
      if (!order?.due || !order.quote) return;
      const due = order.due + this.oneOf([1, 24]) * HOUR;
      const [pickupEta, dropOffEta] = [due, due + HOUR / 3].map((at) => new Date(at).toISOString());
      const quote = { ...order.quote, pickupEta, dropOffEta };
      Object.assign(order, { due, quote, asap: false, scheduled: true });
      this.isLater = this.page === "checkout";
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
      this.route = "";
      await delivery.onDeliveryAddressContinue();
      if (this.route === "/delivery/togo-date-and-time") await this.chooseTime();
      this.route = "";
      await delivery.confirmTogoDelivery();
      if (this.route !== "/menu") return;
      this.suite = undefined;
      const { address2: suite } = this.order?.delivery ?? {};
      expect({ address: addressOf(this.order), suite }).toEqual(entered);
      await this.open("menu");
    },
  };

  /** Chooses "ASAP" or a time, and continues to the quote for it. */
  private async chooseTime() {
    const { delivery } = this;
    const { deliveryModel, timeModel } = delivery;
    if (this.happens(0.7)) {
      deliveryModel.deliveryMode = DeliveryModeType.LATER;
      const day = moment(this.oneOf(deliveryModel.availableDates.slice(0, 2)).value).toDate();
      timeModel.selectedCalendarDate = day;
      await delivery.fetchTimes(false, null, day);
      timeModel.onTimeSlotSelection(this.oneOf(timeModel.availableSlots)?.startTime);
    }
    await delivery.onTogoDeliveryContinue();
  }

  private get store() {
    return this.app.root.checkout as Checkout;
  }

  /** What the checkout shows. */
  private shown() {
    const { locationModel, orderInstructionModel: model } = this.store;
    const { address1, address2: suite = "", city } = locationModel.deliveryAddress ?? {};
    const { driverInstructions: text, timeEstimate: time } = model;
    return { address: nameOf(address1, city), suite, text, time };
  }

  /** Fills in the checkout's forms, and compares it with what the guest has entered. */
  private async look() {
    await openCheckout(this.app, "to-go delivery");
    this.isOutdated = false;
    this.isLater = false;
    const address = addressOf(this.order);
    if (this.instructions.address !== address) this.instructions = { address, text: "" };
    const suite = this.suite ?? this.order?.delivery?.address2;
    expect(this.shown()).toMatchObject({ address, suite, text: this.instructions.text });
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
      this.instructions = { address, text: this.textFor(address) };
      this.store.orderInstructionModel.driverInstructions = this.instructions.text;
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
    if (isNotSent || order?.placed) expect(isNotSent).toBe(this.isOutdated || this.isLater);
    if (isNotSent) return this.open("menu");
    const isRefused = effect === "refused" && !faults.list().length;
    faults.clear();
    // The services may keep the suite of an order that they refuse.
    if (isRefused && order?.delivery) order.delivery.address2 = shown.suite;
    if (!order?.placed) return;
    this.placedOrders += 1;
    const { address2 = order.delivery?.address2, driverInstructions: text } = order.placed.request;
    await app.root.initComponent("OrderConfirmation");
    await app.root.orderConfirmation?.getLastOrderData(order.id);
    const { timeEstimate } = app.root.orderConfirmation?.orderConfirmationModel ?? {};
    const time = timeEstimate?.replace("Minutes", "mins");
    expect({ address: addressOf(order), suite: address2, text, time }).toEqual(shown);
    if (order.scheduled) expect(wishedTime(order.placed.request)).toBe(time);
    this.suite = undefined;
    this.instructions = { address: "", text: "" };
    await this.open("menu");
  }
}

testJourneys("in journey %i, couriers go where and when the checkout has shown", DeliveryGuest);
