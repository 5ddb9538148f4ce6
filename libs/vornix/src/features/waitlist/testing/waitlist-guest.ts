import { onTestFinished, vi } from "vitest";
import ApiServices from "vornix/api/api-services";
import { openTestApp, type TestAppOptions } from "vornix/core/testing/test-app";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { JoinWaitlist } from "../join-waitlist";

/** A Friday, 6 PM in Orlando. */
const evening = new Date("2026-05-01T22:00:00Z");

/** The test app with the waitlist's store. */
export class WaitlistGuest {
  constructor(readonly app: ReturnType<typeof openTestApp>) {}

  get sandbox() {
    return this.app.sandbox;
  }
  get root() {
    return this.app.root;
  }
  get store() {
    return this.root.joinWaitlist as JoinWaitlist;
  }
  get model() {
    return this.store.joinWaitlistModel;
  }

  chooseRestaurant = async (restaurantNum: number) => {
    const order = { validateCartItems: false, orderType: ORDER_TYPES.TOGO_PICKUP };
    await ApiServices.Restaurant.updateLocation({ ...order, restaurantNum });
    await this.root.user.updateSession();
  };

  fillIn() {
    this.model.firstName = "Ana";
    this.model.lastName = "Ortega";
    this.model.email = "ana@example.com";
    this.model.phoneNumber = "4075550142";
  }

  async restart() {
    await this.app.restart();
    await this.root.initComponent("JoinWaitlist");
  }

  /** Returns the title and text of the open error dialog, or null. */
  dialog = () => {
    const { showErrorDialog, title, subTitles } = this.root.appMessages;
    return showErrorDialog ? [title, ...(subTitles ?? [])].join(": ") : null;
  };
  /** Returns a text that the phone has stored. */
  kept = (key: string) => this.app.phone.texts.local.get(key);
  events = (name: string) => this.app.phone.events.filter((event) => event.name === name);
  routes = () => this.app.phone.openedRoutes.map(({ path }) => path);
  parties = () => [...this.sandbox.world.parties.values()];
}

/** Opens the app with the filled form to join a restaurant's waitlist. */
export async function openJoinScreen(restaurantNum = 1001, options: TestAppOptions = {}) {
  vi.useFakeTimers({ now: evening, toFake: ["Date"] });
  const app = openTestApp({
    ...options,
    factories: { joinWaitlist: (root) => new JoinWaitlist(root), ...options.factories },
  });
  onTestFinished(() => {
    app.root.clearAll();
    vi.useRealTimers();
  });
  await app.root.init();
  await app.root.initComponent("JoinWaitlist");
  const guest = new WaitlistGuest(app);
  await guest.chooseRestaurant(restaurantNum);
  await guest.store.getJoinWaitListData();
  guest.fillIn();
  return guest;
}
