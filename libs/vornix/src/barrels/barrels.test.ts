// @vitest-environment jsdom
import { cleanup, render, screen } from "@testing-library/react";
import { type ComponentType, createElement } from "react";
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { openTestApp } from "vornix/core/testing/test-app";
import { PlatformType } from "vornix/foundation/platform-type";
import * as phoneComponents from "../../../../components/mobile-components-barrel";
import * as stackHeaders from "../../../../components/stack-headers-barrel";
import * as library from "../index";
import * as components from "./components-barrel";
import * as kit from "./kv-widgets-barrel";
import * as state from "./state-barrel";
import * as utilities from "./utilities-barrel";

// What jsdom lacks. The phone's animations ask for the first as they load, pages for the others.
vi.hoisted(() => {
  const query = Object.assign(new EventTarget(), { matches: false });
  class IntersectionObserver {
    observe() {}
    disconnect() {}
  }
  Object.assign(window, { matchMedia: () => query, IntersectionObserver });
  Element.prototype.scrollIntoView = () => {};
});

// The other collections are part of these.
test.each(
  Object.entries({ components, kit, library, phoneComponents, stackHeaders, state, utilities }),
)("the collection %s has every name that other pages take", async (name, collection) => {
  const names = Object.entries(collection).filter(([, value]) => value !== undefined);
  const list = names.map(([key]) => `${key}\n`).sort();
  await expect(list.join("")).toMatchFileSnapshot(`names/${name}.txt`);
});

type App = ReturnType<typeof openTestApp>;

interface Page {
  /** By which the page's author has its stores made, unless the page does so itself. */
  key?: string;
  props?: object;
  /** What the guest has done before. */
  begin?: (app: App) => unknown;
  /** A text of the page. */
  shows: string | RegExp;
}

const chooseRestaurant = async ({ root }: App) => {
  await root.initComponent("Menu");
  await root.menuList?.selectRestaurant("1001");
};
const signIn = async (app: App) => {
  app.signInPageAnswers("ana@example.com");
  await app.root.user.doLogin();
};
const ofAccount = { key: "MyAccount", begin: signIn };
const ofPrivateDining = { key: "PrivateDining", props: { route: "/private-dining/home" } };

/** Pages and widgets by their names in the collections. */
const pages: Record<string, Page> = {
  MenuListing: { begin: chooseRestaurant, shows: "Minestrone" },
  CheckoutPage: { key: "Checkout", shows: "Proceed to payment" },
  Confirmation: {
    key: "ContactUs",
    begin({ root }) {
      if (root.contactUs) root.contactUs.showConfirmationPage = true;
    },
    shows: "Thank you!",
  },
  ContactUs: { key: "ContactUs", shows: "Contact Us" },
  Faqs: { key: "ContactUs", shows: "CONTACT US" },
  Help: { key: "ContactUs", shows: "How can we help you?" },
  JoinEClub: { key: "Eclub", shows: "Join our eClub Family" },
  JoinEclubConfirmation: { key: "Eclub", shows: "It’s official!" },
  UnsubElub: { key: "Eclub", shows: "Newsletter Unsubscribe" },
  ReceiptPortal: { key: "ReceiptPortal", shows: "Receipt Lookup" },
  ReceiptPortalConfirmation: { key: "ReceiptPortal", shows: "Receipt Sent!" },
  Reservations: { key: "Reservations", shows: "Reservation Details" },
  MyReservations: { key: "Reservations", begin: signIn, shows: "MAKE NEW RESERVATION" },
  JoinEclub: {
    props: { subscriptions: [], secondarySignupSources: [{ clubName: "DZ" }] },
    shows: "DZ",
  },
  MyAccount: { ...ofAccount, shows: "Payment and Gift Card Options" },
  PreferredLocation: { ...ofAccount, shows: "Select Preferred Location" },
  OrderHistory: { ...ofAccount, shows: "Order# 11111006" },
  PaymentOptions: { ...ofAccount, shows: "Tap on the card to see the details" },
  CreateAccountConfirmation: {
    key: "MyAccount",
    begin({ root }) {
      root.user.userProfileModel.showPreferredLocationSelectionAfterCreateAccount = true;
    },
    shows: "All Set!",
  },
  PrivateDiningLandingPage: { ...ofPrivateDining, shows: "Select A Location" },
  PrivateDiningRequestFlow: { ...ofPrivateDining, shows: "Make a Private Dining Request" },
};

/** A page of the group has the collections, and a bridge that does what the phone's is told to do. */
async function openPage({ key, props, begin }: Page, Page: ComponentType<object>, width: number) {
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
      encryptUsingRSA: undefined,
      openLink: undefined,
      releasePersisted: undefined,
    },
  });
  await app.root.init();
  if (key) await app.root.initComponent(key);
  await begin?.(app);
  render(createElement(state.StoreProvider, { store: app.root }, createElement(Page, props)));
}

afterEach(cleanup);
test.each(
  [390, 1280].flatMap((width) =>
    Object.entries(pages).map(([name, page]) => ({ width, name, page })),
  ),
)("at $width, $name is drawn with nothing but the collections", async ({ width, name, page }) => {
  const widgets = { ...components, ...library } as unknown as Record<string, ComponentType<object>>;
  await openPage(page, widgets[name], width);
  expect(await screen.findAllByText(page.shows)).not.toHaveLength(0);
});
