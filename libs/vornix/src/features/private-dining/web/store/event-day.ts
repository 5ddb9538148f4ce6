import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import type { PrivateDining } from "../private-dining";

/** The event's day, and the restaurant's hours on that day. */
export class EventDay {
  private change: Promise<unknown> | null = null;

  constructor(private readonly store: PrivateDining) {}

  /** Resolves once the day's hours have loaded, or failed to load. */
  choose(day: Date): Promise<unknown> {
    this.store.privateDiningModel.setSelectedDineInDate(day);
    this.change = handle(this.replaceTimes());
    return this.change;
  }

  /** Waits until the hours of the last chosen day have loaded, or failed to load. */
  async settled() {
    await this.change;
  }

  private async replaceTimes() {
    const { privateDiningModel: model } = this.store;
    const before = model.selectedDineInTime;
    if (!(await this.store.fetchTimeSlotsForSelectedDate())) return;
    // Keeps a time that the guest has already chosen for the new day.
    const { privateDiningTimeSlots: times, selectedDineInTime: time } = model;
    if (time === before || !times.includes(time)) model.setSelectedDineInTime("");
  }

  /**
   * Loads the hours of the chosen day. Returns true if the day and the restaurant are still chosen
   * afterwards.
   */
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
