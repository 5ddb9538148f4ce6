import { expect, vi } from "vitest";
import type { NotificationType, PlatformUtil } from "vornix/core/platform-util";
import { openTestApp } from "vornix/core/testing/test-app";
import type { SandboxOptions } from "../../../../../../sandbox/sandbox";
import { Reservation } from "../reservation";

/** Restaurants that take reservations. The one in New York has no free table at 7 PM. */
export const [kissimmee, atlanta, newYork] = [1002, 1004, 1007];

export const mia = {
  firstName: "Mia",
  lastName: "Marsh",
  phoneNumber: "(407) 555-0199",
  email: "mia@example.com",
};

interface Options {
  /** Signs in with this login. */
  login?: string;
  brand?: SandboxOptions["brand"];
  platform?: Partial<PlatformUtil>;
}

/**
 * Opens the test app with the reservation store. `reminders` holds what the phone has scheduled.
 */
export async function openReservations({ login, brand, platform }: Options = {}) {
  const reminders = new Map<string, NotificationType & { at: number }>();
  let lastReminder = 0;
  const app = openTestApp({
    brand,
    factories: { reservation: (root) => new Reservation(root) },
    platform: {
      scheduleLocalNotification: async (notification, at) => {
        lastReminder += 1;
        reminders.set(`reminder ${lastReminder}`, { ...notification, at });
        return `reminder ${lastReminder}`;
      },
      cancelScheduledNotification: async (id) => void reminders.delete(id ?? ""),
      ...platform,
    },
  });
  if (login) app.mockSignIn(login);
  await app.root.init();
  if (login) await app.root.user.doLogin();
  await app.root.initComponent("Reservations");

  const store = () => app.root.reservation as Reservation;
  const model = () => store().reservationModel;

  /** Selects the restaurant and waits for its free times. */
  async function search(restaurant = kissimmee) {
    store().validateDefaultValues();
    await store().getAllReservationRestaurants(restaurant);
    await vi.waitFor(() => {
      expect(model().restDetails?.restaurantNumber).toBe(restaurant);
      expect(model().isRestAvailableSlotsLoading).toBe(false);
    });
  }

  /** Fills in and sends a new form. Returns the confirmation number. */
  async function book(day: string, guest = mia) {
    await search();
    await store().handleDateChange(new Date(`${day}T00:00:00`));
    Object.assign(model(), guest);
    await press();
    return model().confirmationNumber ?? "";
  }

  /**
   * Presses the reserve button. Moves the clock first, because a press just after a booking is
   * ignored.
   */
  async function press() {
    vi.setSystemTime(Date.now() + 2_000);
    return store().handleReservation();
  }

  return {
    app,
    reminders,
    search,
    book,
    press,
    /** The store changes with each `restart`. */
    get store() {
      return store();
    },
    get model() {
      return model();
    },
    get routes() {
      return app.phone.openedRoutes.map(({ path }) => path);
    },
    get dialog() {
      const { showErrorDialog, title, subTitles } = app.root.appMessages;
      return showErrorDialog ? [title, ...(subTitles ?? [])].filter(Boolean).join(": ") : null;
    },
    events: (name: string) =>
      app.phone.events.filter((event) => event.name === name).map(({ data }) => data),
    bookings: () => [...app.sandbox.world.bookings.values()].filter(({ cancelled }) => !cancelled),
    sent: (method: string) => app.sandbox.calls.to("RESERVATIONS", method),
    async restart() {
      await app.restart();
      await app.root.initComponent("Reservations");
    },
  };
}
