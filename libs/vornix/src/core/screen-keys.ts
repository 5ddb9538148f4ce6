/*
 * Decides which page stores a screen key brings up and what happens to those that already exist.
 * An entry pairs a store's name with one of four shared rules and may add flags and a condition on
 * the root. The tables are plain data and create no store themselves; `wanted` waits for a root to
 * judge. Entries used by several keys are shared constants, so a change to one reaches each key
 * that uses it.
 */
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { PageStoreName, StoreFlags } from "./page-stores";
import type { Root } from "./root";

/** What a screen key does with an existing store. */
interface CreationRule {
  /** If `initComponent` gets `reuse` as false, it replaces an existing store. */
  replaceable: boolean;
  /** If `initComponent` gets `reinit` as true, it loads an existing store again. */
  rerunnable: boolean;
}

const reusable: CreationRule = { replaceable: true, rerunnable: true };
/**
 * A caller can still have the store replaced, but asking for `reinit` doesn't load an existing one
 * again.
 */
const reusableNoRerun: CreationRule = { replaceable: true, rerunnable: false };
/**
 * An existing store stays as it is, whatever the caller passes, so the state in it survives a
 * change of screens.
 */
const missingOnly: CreationRule = { replaceable: false, rerunnable: false };
/**
 * Keeps the existing store and its state, but lets `reinit` load its data again.
 */
const missingRerun: CreationRule = { replaceable: false, rerunnable: true };

/**
 * The rule belongs to the pair of key and store, not to the store: `orderPayment` is kept under
 * `Checkout` but replaceable under `DOVU`.
 */
interface KeyedStore {
  name: PageStoreName;
  rule: CreationRule;
  flags?: StoreFlags;
  /** If this returns false, the screen key leaves the store out. */
  wanted?: (root: Root) => boolean;
}

/**
 * `menuList("fromEclub")` gives the flags `{ fromEclub: true }`; without an argument, `flags` is
 * undefined.
 */
const menuList = (flag?: keyof StoreFlags, rule = reusable): KeyedStore => ({
  name: "menuList",
  rule,
  flags: flag && { [flag]: true },
});
const restaurant: KeyedStore = { name: "restaurant", rule: reusable };
/**
 * `DOVU` and `MyAccount` need a replaceable payment store, so they write their own entry instead
 * of using this one.
 */
const orderPayment: KeyedStore = { name: "orderPayment", rule: missingOnly };
/**
 * `LocationSearch` spreads this into a new object to add its flag. Setting the flag here would
 * give it to the other keys too.
 */
const joinWaitlist: KeyedStore = { name: "joinWaitlist", rule: missingOnly };

/**
 * Without session details or an order context, the comparison gets undefined and the store is left
 * out.
 */
const isDineInPreOrder = (root: Root) =>
  root.user.sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.ORDER_AHEAD;

/** The stores of each screen key, in the order of their creation. */
export const screenKeys: Record<string, KeyedStore[]> = {
  Checkout: [orderPayment, { name: "checkout", rule: reusable }],
  GCCheckout: [orderPayment, { name: "gcCheckout", rule: reusable }],
  MobilePay: [orderPayment, { name: "mobilePay", rule: reusable }],
  Curbside: [{ name: "curbside", rule: reusable }],
  Menu: [menuList("fromMenuList"), restaurant, { name: "dineInOrder", rule: missingOnly }],
  // Requested at the app's start and after a reload.
  DOVU: [
    joinWaitlist,
    restaurant,
    menuList(),
    { name: "orderPayment", rule: reusable },
    { name: "curbside", rule: reusable },
    { name: "reservation", rule: missingOnly },
    { name: "wineList", rule: missingRerun, wanted: (root) => root.isWineListAvailable },
    { name: "wineLocker", rule: missingRerun, wanted: (root) => root.isWineLockerAvailable },
    { name: "dineInOrder", rule: missingRerun, wanted: isDineInPreOrder },
    { name: "delivery", rule: missingOnly, flags: { isTogo: true } },
  ],
  Delivery: [{ name: "delivery", rule: reusable, flags: { isTogo: false } }],
  ToGoDelivery: [{ name: "delivery", rule: reusable, flags: { isTogo: true } }],
  WaitListVisibility: [{ name: "waitListVisibility", rule: reusable }],
  OrderConfirmation: [
    { name: "orderConfirmation", rule: reusable },
    menuList("fromConfirmation"),
    restaurant,
  ],
  RestaurantDetails: [
    menuList("fromRestDetails", missingOnly),
    { name: "restaurant", rule: missingOnly },
    joinWaitlist,
  ],
  JoinWaitlist: [joinWaitlist],
  ContactUs: [
    menuList("fromMyAccount", reusableNoRerun),
    restaurant,
    { name: "contactUs", rule: missingOnly },
  ],
  Reservations: [{ name: "reservation", rule: missingOnly }],
  LocationSearch: [
    menuList("fromLocationSearch"),
    restaurant,
    { ...joinWaitlist, flags: { fromLocationSearch: true } },
  ],
  DineInOrder: [
    { name: "dineInOrder", rule: missingOnly },
    menuList("fromConfirmation"),
    restaurant,
  ],
  OrderStatus: [{ name: "orderStatus", rule: reusable }],
  PayNow: [{ name: "payNow", rule: reusable }],
  MyAccount: [menuList("fromMyAccount"), { name: "orderPayment", rule: reusable }, restaurant],
  Eclub: [menuList("fromEclub"), restaurant],
  PrivateDining: [
    { name: "privateDining", rule: reusable },
    menuList("fromPrivateDining"),
    restaurant,
  ],
  ReceiptPortal: [
    menuList("fromMyAccount", reusableNoRerun),
    { name: "receiptPortal", rule: reusable },
    restaurant,
  ],
  LiveMusic: [{ name: "liveMusic", rule: reusable }, menuList("fromPrivateDining"), restaurant],
  HappyHour: [{ name: "happyHour", rule: reusable }, menuList("fromMyAccount"), restaurant],
};

/** The stores that `refreshComponent` creates if they are missing. */
export const refreshKeys: Record<string, PageStoreName[]> = {
  Checkout: ["orderPayment", "checkout"],
  GCCheckout: ["orderPayment", "gcCheckout"],
  MobilePay: ["orderPayment", "mobilePay"],
  Menu: ["menuList", "restaurant"],
  Curbside: ["curbside"],
  DOVU: ["menuList", "restaurant"],
};
