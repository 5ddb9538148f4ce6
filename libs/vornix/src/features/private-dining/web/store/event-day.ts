import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import type { PrivateDining } from "../private-dining";

/** The day of the event, and when the restaurant takes guests on it. */
export class EventDay {
  private change: Promise<unknown> | null = null;

  constructor(private readonly store: PrivateDining) {}

  /** Settles when the day's hours are there, or can't be had. */
  choose(day: Date): Promise<unknown> {
    this.store.privateDiningModel.setSelectedDineInDate(day);
    this.change = handle(this.replaceTimes());
    return this.change;
  }

  /** Until then, the time may still be one of the day before. */
  async settled() {
    await this.change;
  }

  private async replaceTimes() {
    const { privateDiningModel: model } = this.store;
    const before = model.selectedDineInTime;
    if (!(await this.store.fetchTimeSlotsForSelectedDate())) return;
    // The guest may have chosen one for this day already.
    const { privateDiningTimeSlots: times, selectedDineInTime: time } = model;
    if (time === before || !times.includes(time)) model.setSelectedDineInTime("");
  }

  /** Meanwhile the guest may choose another day or restaurant, whose hours these are not. */
  async loadHours(): Promise<boolean> {
    const { privateDiningModel: model } = this.store;
    const { selectedDineInDate: day, selectedRestDetails } = model;
    const number = selectedRestDetails?.restaurantNumber;
    if (!day || !number) return false;
    const restaurant = await ApiServices.PrivateDining.fetchTimeSLotsForSelectedDate(
      number,
      moment(day).format("MM-DD-YYYY"),
    );
    const isWanted =
      model.selectedDineInDate === day && model.selectedRestDetails?.restaurantNumber === number;
    if (isWanted) model.selectedRestDetails = restaurant;
    return isWanted;
  }
}
