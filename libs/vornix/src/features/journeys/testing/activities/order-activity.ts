import { expect } from "vitest";
import type { PlaceSuggestions } from "vornix/api/services/location-service";
import { readAccount } from "vornix/core/persistence/account-record";
import { readSentOrders } from "vornix/core/persistence/sent-orders";
import { wait } from "vornix/core/testing/bad-network";
import type { CartItemRow } from "vornix/features/cart/items/cart-rows";
import {
  chargedFor,
  openCheckout,
  press,
  type WayToOrder,
  type WayToPay,
  waysToPay,
} from "vornix/features/checkout/testing/checkout-guest";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { putTogether } from "vornix/features/ordering/testing/open-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { dishCode } from "../../../../../../../sandbox/world/menu/catalogue";
import type { Activity, SimulatedGuest, Steps } from "../simulated-guest";

const { TOGO_DELIVERY } = ORDER_TYPES;
const ways: WayToPay[] = [
  "new card",
  "gift card",
  "gift card and new card",
  "Apple Pay",
  "PayPal",
  "at the restaurant",
];
const dishes = [
  ["minestrone", "bowl"],
  ["minestrone", "cup"],
] as const;

/** Orders food, from the choice of a restaurant to the curbside check-in. */
export class OrderActivity implements Activity {
  /** The total of each order in cents, as the checkout showed it. */
  private readonly totals = new Map<string, number>();

  constructor(private readonly guest: SimulatedGuest) {}

  private get store() {
    return this.guest.root.menuList as MenuList;
  }

  steps(): Steps {
    const { store } = this;
    const { noOfCartItems } = store.cartModel;
    return {
      "choose a restaurant": () => this.chooseRestaurant(),
      ...(store.restaurantNumber && {
        "add a dish": () => this.addDish(),
        "add another dish": () => this.addDish(),
      }),
      ...(noOfCartItems && {
        "take a dish out": () => this.changeCart((row) => store.deleteCartItem(row)),
        "order a dish once more": () => this.changeCart((row) => store.duplicateCartItem(row)),
        "have it brought": () => this.haveItBrought(),
        "check out": () => this.checkOut(),
        "check out at last": () => this.checkOut(),
      }),
      ...(this.confirmed.length && { "follow an order": () => this.follow() }),
    };
  }

  /** The ids of the orders whose confirmation has opened. */
  private get confirmed() {
    return this.guest.routes
      .filter(({ path }) => path === "/commerce/order-confirmation")
      .map(({ params }) => String((params as { value: string }[])[0].value));
  }

  async chooseRestaurant(number = this.guest.firstRestaurant + this.guest.oneOf([0, 1, 2])) {
    await this.store.selectRestaurant(String(number));
  }

  async addDish() {
    const { guest, store } = this;
    const [dish, size] = guest.oneOf(dishes);
    await putTogether(store, dish, size);
    store.updateQuantity(guest.oneOf([1, 2]));
    await store.addToCart();
    if (!store.orderSettingsModel.showOrderSettingsConfirmationModal) return;
    if (guest.happens(0.9)) await store.onLocationTimeConfirm();
    else store.orderSettingsModel.showOrderSettingsConfirmationModal = false;
  }

  private async changeCart(change: (row: CartItemRow) => Promise<unknown>) {
    const { guest, store } = this;
    await store.callOrderDetailsOnCartOprn();
    const { cartItems } = store.cartModel;
    if (cartItems.length) await change(guest.oneOf(cartItems));
  }

  async haveItBrought() {
    const { delivery } = this.guest.root;
    if (!delivery) return;
    const { deliveryModel: model } = delivery;
    await delivery.searchAddressSuggestions("12 Main Street, Orlando");
    const [place] = (model.addressSuggestions as PlaceSuggestions | undefined)?.features ?? [];
    if (!place) return;
    model.locationSearchString = place.place_name;
    model.setSelectedUserLocationCoordinates(place.geometry.coordinates);
    model.setSelectedUserLocation(place);
    model.isAddressSelected = true;
    await delivery.onDeliveryAddressContinue();
    if (model.togoDeliveryQuote) await delivery.confirmTogoDelivery();
  }

  /** Tries up to three times to submit the order, with one or two presses at a time. */
  async checkOut(pay = this.guest.oneOf(ways)) {
    const { guest, store } = this;
    const { root, app } = guest;
    await store._loadSmartRecommendationForCheckOut();
    store.cartModel.toggleSmartRecommendationMenuListModal(false);
    await store.tryCheckout();
    if (guest.routes.at(-1)?.path !== "/commerce/checkout") return;
    const isBrought = root.user.sessionDetails?.orderContext.orderTypeValue === TOGO_DELIVERY;
    const way: WayToOrder = isBrought ? "to-go delivery" : guest.oneOf(["pickup", "curbside"]);
    const isOfThisStart = () => guest.root === root;
    for (let tries = 1; tries <= 3 && isOfThisStart(); tries += 1) {
      const checkout = await openCheckout(app, way);
      if (!isOfThisStart()) return;
      const orderId = checkout.store.cartOrder?.orderId;
      if (!orderId || !checkout.store.checkoutAttributes) continue;
      waysToPay[pay].choose(checkout);
      const total = Math.round(checkout.payment.orderTotalIncludingGratuity * 100);
      // If the checkout fails to load, it may still hold the previous order.
      if (!this.confirmed.includes(orderId)) this.totals.set(orderId, total);
      guest.note(`  ${orderId}: ${total} by ${pay}, ${way}`);
      await Promise.all([
        press(checkout, waysToPay[pay]),
        guest.happens(0.5) && press(checkout, waysToPay[pay]),
      ]);
      await wait(0.5);
      if (this.confirmed.includes(orderId)) return;
      await guest.closeDialogs();
    }
  }

  private async follow() {
    const { guest } = this;
    const { root } = guest;
    const orderId = guest.oneOf(this.confirmed);
    await root.initComponent("OrderConfirmation");
    await root.orderConfirmation?.getLastOrderData(orderId);
    const token = root.orderConfirmation?.orderConfirmationModel.posCheckReference;
    await root.initComponent("OrderStatus");
    await root.orderStatus?.loadCheck(token);
    if (!root.curbside) return;
    await root.curbside.openPage(token);
    root.curbside.curbsideModel.parkingSpotValue = 4;
    await root.curbside.checkin();
    await root.curbside.closePage();
  }

  async compare() {
    const { guest, confirmed, store } = this;
    await store.callOrderDetailsOnCartOprn();
    const { orders } = guest.app.sandbox.world;
    const { platformUtil, user } = guest.root;
    const account = user.isLoggedIn ? await readAccount(platformUtil) : null;
    const sent = await readSentOrders(platformUtil);
    for (const [orderId, total] of this.totals) {
      // The confirmation of an account's order opens only while that account is signed in.
      const owner = sent.find((order) => order.orderId === orderId)?.account;
      if (owner && owner !== account) continue;
      const isTold = confirmed.includes(orderId);
      expect([orderId, Boolean(orders.get(orderId)?.placed)]).toEqual([orderId, isTold]);
      const order = orders.get(orderId);
      const isPaidThere = order?.placed?.payments.some(
        ({ paymentMethod }) => paymentMethod === "inStorePayment",
      );
      const charged = chargedFor(guest.app, orderId);
      if (!isPaidThere) expect([orderId, charged]).toEqual([orderId, isTold ? total : 0]);
    }
    const open = orders.get(guest.root.common.orderID ?? "");
    const lines = open?.placed ? [] : (open?.lines ?? []);
    const shown = store.cartModel.cartItems.map(({ productId, quantity }) => [
      dishCode(productId),
      quantity,
    ]);
    expect(shown).toEqual(lines.map((line) => [dishCode(line.productId), line.quantity]));
  }
}
