import moment from "moment-timezone";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createInstance } from "vornix/api/api-services";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import type { DateValue } from "vornix/foundation/dates";
import { createSandbox } from "../../../../../../sandbox/sandbox";
import { TimeModel } from "./time-model";

/**
 * A restaurant in Phoenix, three hours behind New York. Other guests' orders don't fill its slots.
 */
const restaurant = 1012;
const moveTo = (time: string) =>
  vi.setSystemTime(moment.tz(`2026-05-01 ${time}`, "America/Phoenix").toDate());

beforeEach(() => {
  vi.useFakeTimers({ toFake: ["Date"] });
  moveTo("14:00");
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

// In Tokyo, it is already the next day, but the model uses the restaurant's date.
it.each(["America/New_York", "America/Los_Angeles", "Asia/Tokyo"])(
  "updates the order's time while slots fill up and pass, on a device in %s",
  async (zone) => {
    vi.stubEnv("TZ", zone);
    const sandbox = createSandbox();
    const services = createInstance();
    sandbox.connect().attach(services);
    const model = new TimeModel(createMemoryPlatform().platform);

    const fetchTimes = async () => {
      const date = model.selectedCalendarDate;
      const response = await services.Times.getPickupTimes(null, restaurant, date);
      model.setCapacitySlotsResponse(response);
      model.setRecentTimeSelectionFromAPi("FETCH_TIME_API");
      model.setFetchTimeOrderTypeData = response.orderType;
      model.currentRequestedDate = date.valueOf();
    };
    const order = async (time: DateValue | null, asap = false) => {
      await services.Times.setOrderRestaurantAndPickupTime(time, restaurant, null, null, asap);
      model.resetTimeModel();
      model.setSessionDetails(await services.User.getSessionDetails({ jwtToken: null }));
      await fetchTimes();
    };

    await fetchTimes();
    model.selectedCalendarDate = model.calendarConfig.minDate;
    await fetchTimes();
    expect(model.firstAvailableSlot?.startTime).toBe("2:30 PM");

    await order(null, true);
    expect(model.displayDate).toBe("Today, ASAP (30 min) after checkout");

    model.onTimeSlotSelection("5:30 PM");
    await order(model.currentTimeSlot?.startTimeInMs ?? null);
    expect(model.displayDate).toBe("Today, 5:30 PM");

    sandbox.world.fullSlots.add(`${restaurant} 2026-05-01 17:30`);
    await fetchTimes();
    expect(model.doesApiPickupTimeHasSlot).toBe(false);
    moveTo("17:30");
    expect(model.validPickupTime).toBe(false);
  },
);
