import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { NotificationType } from "vornix/core/platform-util";
import { OneAfterAnother } from "vornix/foundation/guards/one-after-another";
import { readJson } from "vornix/foundation/guards/read-json";
import type { Reservation } from "../reservation";
import { bookedMoment, bookedTime } from "./table-times";

/** The ids of the phone's reminders, by the confirmation number of their reservation. */
type ReminderIds = Record<string, string>;

const storageKey = storageKeys.RESERVATION_REMINDERS;

const areIds = (value: unknown): value is ReminderIds =>
  typeof value === "object" && value !== null && !Array.isArray(value);

export interface Reminder extends NotificationType {
  /** When the reminder is due, as a timestamp in milliseconds. */
  at: number;
}

/**
 * Returns the reminder for the table in the form. It is due an hour before the booked time, which is
 * read in the phone's time zone.
 */
export function reminderOf({ reservationModel: model, appAttributes }: Reservation): Reminder {
  const brand = appAttributes?.concept?.conceptCodeDesc ?? "";
  const table = bookedMoment(model);
  const place = `${brand} - ${model.restDetails?.restaurantName}`;
  const time = `${table.format("LL")} at ${bookedTime(model)}`;
  return {
    title: brand,
    body: `Reminder that you have a reservation for ${model.noOfGuests} guests at the ${place} ${time}`,
    at: table.subtract(1, "hour").valueOf(),
  };
}

/**
 * Schedules and cancels the phone's reminders. Their ids are stored, so that the right reminder is
 * found even after a restart.
 */
export class Reminders {
  private readonly steps = new OneAfterAnother();

  constructor(private readonly store: Reservation) {}

  schedule({ at, ...notification }: Reminder, confirmationNumber: string) {
    return this.steps.next(async () => {
      const { platformUtil } = this.store.rootStore;
      const id = await platformUtil.scheduleLocalNotification(notification, at);
      this.store.reservationModel.notificationID = id ?? "";
      if (id) await this.save({ ...(await this.read()), [confirmationNumber]: id });
    });
  }

  cancel(confirmationNumber: string) {
    return this.steps.next(async () => {
      const { reservationModel: model, rootStore } = this.store;
      const { [confirmationNumber]: id, ...others } = await this.read();
      if (!id) return;
      if (model.notificationID === id) model.notificationID = "";
      await rootStore.platformUtil.cancelScheduledNotification(id);
      await this.save(others);
    });
  }

  private async read() {
    const text = await this.store.rootStore.platformUtil.getFromLocalStorage(storageKey);
    return readJson(text, areIds) ?? {};
  }

  private save(ids: ReminderIds) {
    return this.store.rootStore.platformUtil.saveInLocalStorage(storageKey, JSON.stringify(ids));
  }
}
