import { expect, test } from "vitest";
import { reservationShareText } from "./reservation-share-text";

const address = { street1: "12 Palm St", city: "Orlando", stateName: "Florida", zipCode: "32801" };
const reservation = {
  reservationDateinTimestamp: new Date(2026, 4, 9),
  reservationTime: "18:30:00",
  noOfGuests: 4,
};

test.each([
  [
    { address, phoneDetail: [{ type: "Secondary", phoneNumber: "4075550123" }] },
    "12 Palm St \nOrlando, Florida 32801 \n (407) 555-0123",
  ],
  [
    { address: { ...address, street1: undefined, street2: "Suite 5" } },
    "Suite 5 \nOrlando, Florida 32801 \n ",
  ],
])("the shared text has the time, the address and any phone number", (contactDetail, place) => {
  const restDetails = { restaurantName: "Orlando East", contactDetail };
  expect(reservationShareText("Pennafor", { ...reservation, restDetails })).toBe(
    `Reservation at Pennafor - \nOrlando East.\nSat, May 9, 2026 \n6:30 PM for 4 people. \n${place}`,
  );
});
