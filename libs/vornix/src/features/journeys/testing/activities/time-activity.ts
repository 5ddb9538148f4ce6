import moment from "moment";
import { expect } from "vitest";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { wait } from "vornix/core/testing/bad-network";
import { timeLabel } from "vornix/features/cart/times/time-labels";
import { openCheckout, press, waysToPay } from "vornix/features/checkout/testing/checkout-guest";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { putTogether } from "vornix/features/ordering/testing/open-menu-list";
import { offerDay } from "vornix/features/ordering/times/another-day";
import { returnToOwnTime } from "vornix/features/ordering/times/own-time";
import { isAsapOffered } from "vornix/features/restaurants/order-settings/asap-choices";
import { saveChosenTime } from "vornix/features/restaurants/order-settings/view/save-time";
import { orderAt } from "vornix/features/restaurants/search/choose-restaurant";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { onDeviceClock } from "vornix/foundation/time-zones";
import { findRestaurant, localTime } from "../../../../../../../sandbox/world/restaurants";
import type { Activity, SimulatedGuest, Steps } from "../simulated-guest";
import { AccountActivity } from "./account-activity";
import { OrderActivity } from "./order-activity";

/** Restaurants in several time zones. One of them is closed today. */
const restaurants = [1001, 1003, 1008, 1011, 1012];
const giftCard = waysToPay["gift card"];

/** Changes an order's account, type, restaurant and time. */
export class TimeActivity implements Activity {
  private readonly orders: OrderActivity;
  private readonly accounts: AccountActivity;

  constructor(private readonly guest: SimulatedGuest) {
    this.orders = new OrderActivity(guest);
    this.accounts = new AccountActivity(guest);
  }

  private get store() {
    return this.guest.root.menuList as MenuList;
  }

  async begin() {
    await this.store.selectRestaurant(restaurants[0]);
    await this.settle();
    await putTogether(this.store, "minestrone", "bowl");
    await this.store.addToCart();
    await this.store.onLocationTimeConfirm();
    await this.settle();
  }

  /** Gives running requests time to end, and closes all dialogs. */
  async settle() {
    await wait(2);
    await this.guest.closeDialogs();
    await wait(2);
  }

  steps(): Steps {
    const { guest, store } = this;
    return {
      ...this.accounts.steps(),
      "go to another restaurant": () => {
        const restaurantNumber = guest.oneOf(restaurants);
        guest.note(`  ${restaurantNumber}`);
        return orderAt(guest.root, { restaurantNumber } as ListedRestaurant);
      },
      "have it brought": () => this.orders.haveItBrought(),
      ...(this.order.isDelivery
        ? {
            "fetch it": () => store.deliveryToPickupSwitch(),
            "fetch it, from the checkout": async () =>
              (await this.openCheckout()).store.deliveryToPickupSwitch(),
          }
        : {
            "look at another time": async () => {
              await this.lookAtDay();
              await returnToOwnTime(store);
            },
            "choose another time": async () => {
              if (await this.lookAtDay()) await saveChosenTime(store);
              else await returnToOwnTime(store);
            },
            "choose another time at the checkout": async () => {
              const checkout = await this.openCheckout();
              if (await this.lookAtDay()) await checkout.store.setNewPickupTime();
              else await returnToOwnTime(store);
            },
          }),
    };
  }

  /** Selects a day and a time in the order settings. Returns false if the day has no free times. */
  private async lookAtDay() {
    const { guest, store } = this;
    const { timeModel } = store;
    await returnToOwnTime(store);
    await offerDay(store, moment(timeModel.restaurantNow).add(guest.oneOf([0, 0, 1, 2]), "days"));
    const isSoonest = isAsapOffered(timeModel) && guest.happens(0.5);
    timeModel.isAsapOptionSelected = isSoonest;
    const time = isSoonest ? null : guest.oneOf(timeModel.availableSlots)?.startTime;
    timeModel.onTimeSlotSelection(time);
    guest.note(`  ${moment(timeModel.selectedCalendarDate).format("MM/DD")} ${time}`);
    return timeModel.areSlotsAvailable;
  }

  /** The order as the server has it. */
  private get order() {
    const order = this.guest.app.sandbox.world.orders.get(this.guest.root.common.orderID ?? "");
    const restaurant = findRestaurant(this.guest.brand, order?.restaurant);
    if (!order?.due || !restaurant) throw new Error("The order has no time");
    const time = localTime(restaurant, order.due);
    return { time, isSoonest: order.asap, isDelivery: order.type === ORDER_TYPES.TOGO_DELIVERY };
  }

  private async openCheckout() {
    await this.store.tryCheckout();
    await this.settle();
    return openCheckout(this.guest.app, this.order.isDelivery ? "to-go delivery" : "pickup");
  }

  /**
   * Submits the order and returns the time that was sent. The server rejects it, so that the order
   * stays in the cart.
   */
  private async send() {
    const { faults, calls } = this.guest.app.sandbox;
    const checkout = await this.openCheckout();
    giftCard.choose(checkout);
    calls.clear();
    const accept = faults.add({ effect: "refused", endpoint: "SUBMIT_ORDER", status: 400 });
    // The first press may only renew the delivery quote. The second one then sends the order.
    for (let presses = 0; presses < 2 && !calls.to("SUBMIT_ORDER").length; presses += 1) {
      await press(checkout, giftCard);
      await this.settle();
    }
    accept();
    const [{ body }] = calls.to("SUBMIT_ORDER");
    const { requestedPickupDate, requestedPickupTime } = body as Record<string, string>;
    return `${requestedPickupDate} ${requestedPickupTime}`;
  }

  async compare() {
    const { guest, store } = this;
    const shown = [store.timeModel.displayDate];
    const sent = await this.send();
    shown.push(store.timeModel.displayDate);
    const { time, isSoonest, isDelivery } = this.order;
    guest.note(`  ${shown.join(", then ")} | ${time.format("MM/DD h:mm A")} | ${sent}`);
    // For ASAP pickups, the server sets the time.
    if (!isSoonest || isDelivery) expect(sent).toBe(time.format("MM/DD/YYYY hh:mm A"));
    const label = timeLabel(onDeviceClock(time), store.timeModel.restaurantNow);
    const isTold = (text = "") => text === label || (isSoonest && text.includes("ASAP"));
    expect(shown.filter((text) => !isTold(text))).toEqual([]);
  }
}
