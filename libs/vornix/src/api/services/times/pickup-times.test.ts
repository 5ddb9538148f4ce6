import { expect, it } from "vitest";
import { pickupTimes } from "./pickup-times";

it("converts the server's texts to dates in the device's time zone", () => {
  const times = pickupTimes(
    {
      currentTime: { time: "2024-05-17T15:00:00Z" },
      capacitySlots: {
        capacityDate: "2024-05-17",
        unavailableSlots: [{ startTime: "05:30 PM", endTime: "17:45" }, { endTime: "06:00 PM" }],
      },
      times: { lunch: true, dinner: { startTime: "16:00", endTime: "22:30" } },
      requestedDate: "05-17-2024",
      restaurantHolidays: "25/12/2024@01/01/2025",
      leadTime: 20,
    },
    new Date(2024, 4, 17, 12),
  );
  const at = (hour: number, minute = 0) => new Date(2024, 4, 17, hour, minute);
  expect(times).toEqual({
    currentTime: {
      time: "2024-05-17T15:00:00Z",
      dateTime: new Date("2024-05-17T15:00:00Z"),
    },
    capacitySlots: {
      capacityDate: "2024-05-17",
      availableSlots: null,
      unavailableSlots: [
        {
          startTime: "05:30 PM",
          endTime: "17:45",
          startDateTime: at(17, 30),
          endDateTime: at(17, 45),
        },
        { endTime: "06:00 PM", startDateTime: null, endDateTime: at(18) },
      ],
    },
    times: {
      lunch: { startDateTime: null, endDateTime: null },
      dinner: {
        startTime: "16:00",
        endTime: "22:30",
        startDateTime: at(16),
        endDateTime: at(22, 30),
      },
    },
    restPermClosedDate: null,
    requestedDate: at(0),
    restaurantAvailableDate: null,
    restaurantHolidays: "25/12/2024@01/01/2025",
    restaurantHolidayDates: [new Date(2024, 11, 25), new Date(2025, 0, 1)],
    leadTime: 20,
  });
});

it("returns null for values that the server leaves out", () => {
  expect(pickupTimes({ times: { dinner: false } }, new Date())).toMatchObject({
    currentTime: null,
    capacitySlots: null,
    times: { lunch: null, dinner: null },
    restaurantHolidayDates: null,
  });
});
