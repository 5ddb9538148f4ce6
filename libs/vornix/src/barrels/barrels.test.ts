// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { type ComponentType, createElement } from "react";
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { openTestApp } from "vornix/core/testing/test-app";
import { fillCart } from "vornix/features/checkout/testing/checkout-guest";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { putTogether, until } from "vornix/features/ordering/testing/open-menu-list";
import { placeOrder } from "vornix/features/orders/testing/placed-order";
import type { Reservation } from "vornix/features/reservations/reservation";
import { kissimmee, mia } from "vornix/features/reservations/testing/open-reservations";
import type { JoinWaitlist } from "vornix/features/waitlist/join-waitlist";
import { PlatformType } from "vornix/foundation/platform-type";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import * as phoneComponents from "../../../../components/mobile-components-barrel";
import * as stackHeaders from "../../../../components/stack-headers-barrel";
import { dishId } from "../../../../sandbox/world/menu/catalogue";
import * as library from "../index";
import * as components from "./components-barrel";
import * as kit from "./kv-widgets-barrel";
import * as state from "./state-barrel";
import * as utilities from "./utilities-barrel";

// Stubs for what jsdom lacks.
vi.hoisted(() => {
  const query = Object.assign(new EventTarget(), { matches: false });
  class IntersectionObserver {
    observe() {}
    disconnect() {}
  }
  Object.assign(window, { matchMedia: () => query, IntersectionObserver });
  Element.prototype.scrollIntoView = () => {};
});

// The other barrels are part of these.
test.each(
  Object.entries({ components, kit, library, phoneComponents, stackHeaders, state, utilities }),
)("the barrel %s exports exactly the names in its list", async (name, barrel) => {
  const names = Object.entries(barrel).filter(([, value]) => value !== undefined);
  const list = names.map(([key]) => `${key}\n`).sort();
  await expect(list.join("")).toMatchFileSnapshot(`names/${name}.txt`);
});

type App = ReturnType<typeof openTestApp>;

interface Page {
  name: string;
  /** The screen key of the page's stores. */
  key?: string;
  /** If this is a function, it receives the query of the page's URL. */
  props?: object | ((query: Record<string, string>) => object);
  /** Steps of the guest on earlier pages. */
  before?: (app: App) => Promise<unknown>;
  /** Called right before the page renders. */
  begin?: (app: App) => unknown;
  shows: string | RegExp;
}

async function chooseRestaurant({ root }: App) {
  await root.initComponent("Menu");
  await root.menuList?.selectRestaurant("1001");
}

async function signIn(app: App) {
  app.mockSignIn("ana@example.com");
  await app.root.user.doLogin();
}
const ofAccount = { key: "MyAccount", begin: signIn };

const goTo = (address: string) => history.replaceState(null, "", address);

/** Places an order, and opens a URL with its id and token. */
async function order(app: App) {
  const { orderId, token } = await placeOrder(app);
  goTo(`/?orderId=${orderId}&tkn=${token}`);
}

async function orderAhead({ root }: App) {
  await root.initComponent("DineInOrder");
  const menu = root.menuList as MenuList;
  await root.dineInOrder?.initiateDineInOrder("1001", "v1");
  await until(() =>
    expect([menu.restaurantNumber, menu.loading.menuList]).toEqual(["1001", false]),
  );
  await putTogether(menu, "minestrone", "bowl");
  await menu.addToCart();
  await menu.onLocationTimeConfirm();
  await until(() => expect(menu.cartModel.noOfCartItems).toBe(1));
  await menu.doCheckout();
}

async function waitInLine(app: App) {
  await chooseRestaurant(app);
  await app.root.initComponent("JoinWaitlist");
  const store = app.root.joinWaitlist as JoinWaitlist;
  await store.getJoinWaitListData();
  const guest = { firstName: "Ana", lastName: "Ortega", phoneNumber: "4075550142" };
  Object.assign(store.joinWaitlistModel, guest);
  await store.createWaitlist();
}

async function reserve({ root }: App) {
  await root.initComponent("Reservations");
  const store = root.reservation as Reservation;
  const { reservationModel: form } = store;
  store.validateDefaultValues();
  await store.getAllReservationRestaurants(kissimmee);
  await until(() => {
    expect([form.restDetails?.restaurantNumber, form.isRestAvailableSlotsLoading]).toEqual([
      kissimmee,
      false,
    ]);
  });
  await store.handleDateChange(new Date("2026-05-08T00:00:00"));
  Object.assign(form, mia);
  await store.handleReservation();
  goTo(`/?confirmationNumber=${form.confirmationNumber}`);
}

const aboutPrivateDining = (name: string): Page => ({
  name,
  key: "PrivateDining",
  props: { route: "/private-dining/home" },
  shows: "Select A Location",
});

/** Pages and widgets that the barrels export. */
const pages: Page[] = [
  { name: "MenuListing", before: chooseRestaurant, shows: "Minestrone" },
  { name: "MenuItemDetails", props: { menuId: dishId("minestrone") }, shows: "Minestrone" },
  { name: "Recommendations", before: chooseRestaurant, shows: /Based on your previous orders/ },
  { name: "Reorder", props: { name: "reorder" }, shows: "LOG IN" },
  {
    name: "Header",
    key: "Menu",
    begin({ root }) {
      if (root.menuList) root.menuList.orderSettingsModel.showRestaurantSearchModal = true;
    },
    shows: "Find a Restaurant",
  },
  {
    name: "ErrorDialog",
    key: "Menu",
    begin: ({ root }) => root.appMessages.showError("Too late", null, null, null, true),
    shows: "No Slots Available",
  },
  {
    name: "SuccessDialog",
    begin: ({ root }) => root.appMessages.showSuccess("Saved", "All is well"),
    shows: "All is well",
  },
  {
    name: "AddEditCreditCardActionSheet",
    key: "MyAccount",
    props: { isOpen: true, source: "USER_PROFILE" },
    shows: "Add New Credit/Debit Card",
  },
  {
    name: "PreferredLocationWeb",
    key: "Menu",
    props: { isModalOpen: true },
    shows: /Find a Restaurant|Select Preferred Location/,
  },
  {
    name: "LocationListingItem",
    key: "Menu",
    props: { isExternalDeliveryEnabled: true },
    shows: "Delivery",
  },
  {
    name: "DeliveryAddress",
    key: "ToGoDelivery",
    shows: "Provide your delivery address to start",
  },
  { name: "DeliveryAddress", key: "Delivery", shows: "Provide your Delivery Address" },
  {
    name: "DeliveryResturantAndTime",
    key: "ToGoDelivery",
    before: (app) => fillCart(app, "to-go delivery"),
    shows: "Delivery Details",
  },
  {
    name: "DeliveryResturantAndTime",
    key: "Delivery",
    before: (app) => fillCart(app, "catering delivery"),
    shows: "Delivery Date and Time",
  },
  {
    name: "TogoDeliveryDateAndTime",
    key: "ToGoDelivery",
    before: (app) => fillCart(app, "to-go delivery"),
    shows: "Delivery Date and Time",
  },
  { name: "CurbsideCheckin", before: order, shows: "CHECK IN" },
  {
    name: "OrderTracking",
    key: "OrderStatus",
    before: order,
    props: ({ tkn }) => ({ tkn }),
    shows: "Orlando Millenia",
  },
  {
    name: "MobilePay",
    props: { urlParams: { paymentCode: "100200300001" } },
    shows: "Have a Coupon Code?",
  },
  { name: "OrderConfirmation", before: order, shows: /Ana/ },
  { name: "CheckoutPage", key: "Checkout", shows: "Proceed to payment" },
  {
    name: "DineInCheckout",
    key: "DineInOrder",
    before: orderAhead,
    begin: ({ root }) => root.dineInOrder?.initDineInCheckout(),
    shows: /submit/i,
  },
  {
    name: "DineInConfirmation",
    key: "DineInOrder",
    shows: "When you arrive, let your server know you've ordered ahead.",
  },
  {
    name: "RestaurantDetails",
    key: "RestaurantDetails",
    begin: ({ root }) => root.restaurant?.fetchLocationRestaurant(null, "1001"),
    shows: "Orlando Millenia",
  },
  { name: "RestaurantTimings", key: "RestaurantDetails", shows: "Hours" },
  {
    name: "GettingHere",
    props: { extendedRestDesc: "<p>Turn left</p>" },
    shows: "Turn left",
  },
  {
    name: "GuestParking",
    key: "RestaurantDetails",
    begin: ({ root }) => root.restaurant?.fetchLocationRestaurant(null, "1001"),
    shows: "Free parking at the door",
  },
  { name: "LocationSearch", key: "LocationSearch", shows: "Nearby" },
  { name: "EditWaitlist", key: "JoinWaitlist", shows: "Leave the Line" },
  { name: "JoinWaitlist", key: "JoinWaitlist", before: chooseRestaurant, shows: "Contact Details" },
  {
    name: "JoinWaitlistConfirmation",
    key: "JoinWaitlist",
    before: waitInLine,
    shows: "Thank you for joining the waitlist.",
  },
  {
    name: "WaitListVisibility",
    key: "WaitListVisibility",
    before: waitInLine,
    begin({ root, sandbox }) {
      const [{ token }] = sandbox.world.parties.values();
      return root.waitListVisibility?.tryAutoCheckin({ token });
    },
    shows: "Orlando Millenia",
  },
  { name: "HappyHour", key: "HappyHour", before: chooseRestaurant, shows: /happy hour/i },
  { name: "LiveMusic", key: "LiveMusic", before: chooseRestaurant, shows: /Live Music/i },
  {
    name: "Confirmation",
    key: "ContactUs",
    begin({ root }) {
      if (root.contactUs) root.contactUs.showConfirmationPage = true;
    },
    shows: "Thank you!",
  },
  { name: "ContactUs", key: "ContactUs", shows: "Contact Us" },
  { name: "Faqs", key: "ContactUs", shows: "CONTACT US" },
  { name: "Help", key: "ContactUs", shows: "How can we help you?" },
  { name: "JoinEClub", key: "Eclub", shows: "Join our eClub Family" },
  { name: "JoinEclubConfirmation", key: "Eclub", shows: "It’s official!" },
  { name: "UnsubElub", key: "Eclub", shows: "Newsletter Unsubscribe" },
  { name: "ReceiptPortal", key: "ReceiptPortal", shows: "Receipt Lookup" },
  { name: "Receipt", key: "ReceiptPortal", shows: "RECEIPT LOOKUP" },
  { name: "ReceiptPortalConfirmation", key: "ReceiptPortal", shows: "Receipt Sent!" },
  { name: "Reservations", key: "Reservations", shows: "Reservation Details" },
  {
    name: "ReservationConfirmation",
    key: "Reservations",
    before: reserve,
    props: ({ confirmationNumber }) => ({ confirmationNumber }),
    shows: "Kissimmee West",
  },
  {
    name: "ReservationConfirmation",
    key: "Reservations",
    props: { confirmationNumber: "R1" },
    begin({ sandbox }) {
      sandbox.world.bookings.set("R1", {
        confirmationNumber: "R1",
        restaurant: 1002,
        at: Date.now() + 864e5,
        partySize: 4,
        seatingType: "STANDARD",
        eventInfo: {},
        visitor: { firstName: "Mia", lastName: "Berg", email: "mia@example.com", phoneNumber: "" },
      });
    },
    shows: "Kissimmee West",
  },
  { name: "MyReservations", key: "Reservations", begin: signIn, shows: "MAKE NEW RESERVATION" },
  {
    name: "JoinEclub",
    props: { subscriptions: [], secondarySignupSources: [{ clubName: "DZ" }] },
    shows: "DZ",
  },
  { name: "MyAccount", ...ofAccount, shows: "Payment and Gift Card Options" },
  { name: "PreferredLocation", ...ofAccount, shows: "Select Preferred Location" },
  { name: "OrderHistory", ...ofAccount, shows: "Order# 11111006" },
  { name: "PaymentOptions", ...ofAccount, shows: "Tap on the card to see the details" },
  {
    name: "ShowCreditCardBottomSheet",
    key: "MyAccount",
    async begin(app) {
      await signIn(app);
      if (app.root.payment) app.root.payment.creditCardInfo.cardIndexToLoadDetails = 0;
    },
    shows: "Secure Credit Card Payment",
  },
  {
    name: "OrderHistoryDetailsComponent",
    key: "MyAccount",
    async begin(app) {
      await signIn(app);
      await app.root.menuList?.getAndSetOrderHistoryItemSummary("o1002");
    },
    shows: "Your Order",
  },
  {
    name: "LoginPopup",
    begin({ root }) {
      root.user.loginModal.showLoginModal = true;
    },
    shows: "Forgot Password?",
  },
  { name: "LoginPopupForm", shows: "Forgot Password?" },
  { name: "AuthHeaderText", props: { headingLabel: "Welcome" }, shows: "Welcome" },
  {
    name: "CreateAccountConfirmation",
    key: "MyAccount",
    begin({ root }) {
      root.user.userProfileModel.showPreferredLocationSelectionAfterCreateAccount = true;
    },
    shows: "All Set!",
  },
  ...["Amenities", "BridalEvents", "Celebrations", "CorporateEvents", "FloorPlan"].map(
    aboutPrivateDining,
  ),
  ...["PDGalleryPage", "PDMenuPage", "PrivateDiningLandingPage"].map(aboutPrivateDining),
  {
    name: "WineDetails",
    key: "Menu",
    props: { route: { params: [{ name: "wine", value: { name: "Chianti" } }] } },
    shows: "Chianti",
  },
  {
    name: "PrivateDiningRequestFlow",
    key: "PrivateDining",
    shows: "Make a Private Dining Request",
  },
  {
    name: "PrivateDiningConfirmation",
    key: "PrivateDining",
    begin({ root }) {
      if (root.privateDining) root.privateDining.privateDiningModel.showConfirmationPage = true;
    },
    shows: /thank/i,
  },
];

/** Opens a page with exports of the barrels, and with a platform bridge that lacks some members. */
async function openPage({ name, key, props, before, begin }: Page, width: number) {
  // Noon in Orlando, on a Friday.
  vi.useFakeTimers({ now: new Date("2026-05-01T16:00:00Z"), toFake: ["Date"] });
  onTestFinished(() => void vi.useRealTimers());
  Object.defineProperty(document.documentElement, "clientWidth", {
    configurable: true,
    value: width,
  });
  dispatchEvent(new Event("resize"));
  const app = openTestApp({
    makeRoot: (bridge) => new state.Root(bridge),
    platform: {
      PLATFORM_TYPE: PlatformType.WEB,
      // The library replaces these two.
      hydrateUsingLocalStorage: async () => {},
      hydrateUsingSessionStorage: async () => {},
      encryptUsingRSA: undefined,
      openLink: undefined,
      releasePersisted: undefined,
    },
  });
  await app.root.init();
  goTo("/");
  await before?.(app);
  if (before) await app.restart();
  if (key) await app.root.initComponent(key);
  await begin?.(app);
  const widgets = { ...components, ...library } as unknown as Record<string, ComponentType<object>>;
  const query = Object.fromEntries(new URLSearchParams(location.search));
  const page = createElement(widgets[name], typeof props === "function" ? props(query) : props);
  render(createElement(state.StoreProvider, { store: app.root }, page));
  return app;
}

afterEach(cleanup);
test.each(pages.flatMap((page) => [390, 1280].map((width) => ({ ...page, width }))))(
  "$name renders at a width of $width with the barrels' exports alone",
  async ({ width, ...page }) => {
    await openPage(page, width);
    expect(await screen.findAllByText(page.shows)).not.toHaveLength(0);
  },
);

test("the menu's links open their pages, and its dishes can be ordered", async () => {
  const menu = { name: "MenuListing", before: chooseRestaurant, shows: "Minestrone" };
  const { phone } = await openPage(menu, 1280);
  fireEvent.click(await screen.findByText("Guest Picks"));
  expect(phone.openedRoutes.at(-1)?.path).toBe("/recommendations");
  fireEvent.click((await screen.findAllByText("ADD"))[0]);
  expect(await screen.findByText("Confirm Pickup Details")).toBeTruthy();
});

test("the waitlist button of a restaurant opens the waitlist page", async () => {
  const { phone } = await openPage(
    {
      name: "Waitlist",
      key: "RestaurantDetails",
      begin: ({ root }) => root.restaurant?.fetchLocationRestaurant(null, "1001"),
      shows: "",
    },
    390,
  );
  fireEvent.click(await screen.findByText("Join Waitlist"));
  await until(() => expect(phone.openedRoutes.at(-1)?.path).toBe("/wait-list"));
});

test("the sign-in form shows the services' texts on its button and its link", async () => {
  const appConfigData = {
    "common.LogInPopUp.submitCTA.label": "Enter",
    "accessibility.button.text.forgot_password": "Get a new password",
  };
  onTestFinished(forgetTexts);
  const begin = () => initi18n({ appConfigData });
  await openPage({ name: "LoginPopupForm", begin, shows: "" }, 390);
  expect(await screen.findByRole("button", { name: "Enter" })).toBeTruthy();
  expect(screen.getByRole("link", { name: "Get a new password" })).toBeTruthy();
});

test("the close button in the sign-in header calls onClose", async () => {
  const onClose = vi.fn();
  await openPage({ name: "AuthHeader", props: { onClose }, shows: "" }, 390);
  fireEvent.click(await screen.findByRole("button", { name: "close" }));
  expect(onClose).toHaveBeenCalledOnce();
});

test("the values of a form are restored on the next page", async () => {
  const app = await openPage({ name: "JoinWaitlist", key: "JoinWaitlist", shows: "" }, 390);
  Object.assign(app.root.joinWaitlist?.joinWaitlistModel ?? {}, { firstName: "Ana" });
  await app.restart();
  await app.root.initComponent("JoinWaitlist");
  expect(app.root.joinWaitlist?.joinWaitlistModel.firstName).toBe("Ana");
});

test("a lost connection shows the RETRY button", async () => {
  const { root, sandbox } = await openPage({ name: "Help", key: "ContactUs", shows: "" }, 390);
  sandbox.faults.add({ effect: "unreachable" });
  void root.user.updateSession();
  expect(await screen.findByText("RETRY")).toBeTruthy();
});

test("reloadApp reloads the page", async () => {
  const navReload = vi.fn();
  const { root } = openTestApp({
    makeRoot: (bridge) => new state.Root(bridge),
    platform: { PLATFORM_TYPE: PlatformType.WEB, navReload },
  });
  await root.reloadApp();
  expect(navReload).toHaveBeenCalledOnce();
});

test("the library reads the settings of the page's build", () => {
  vi.stubEnv("DELIVERY_FLOW_DISABLED", "true");
  onTestFinished(() => void vi.unstubAllEnvs());
  openTestApp({ makeRoot: (bridge) => new state.Root(bridge) });
  expect(utilities.getEnvProps().DELIVERY_FLOW_DISABLED).toBe("true");
});
