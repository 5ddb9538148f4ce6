import { press } from "./open-app";
import { type FramedPhone, follow, sandboxRecords } from "./two-screens";

/** A random day, far ahead: a restaurant has only four tables for each hour. */
const someDayOf = (month: string) =>
  `${month}/${10 + Math.floor(Math.random() * 20)}/${new Date().getFullYear() + 2}`;

/**
 * Books a table for five in the app, which then shows its confirmation, and a table for three by a
 * call to the services.
 */
export async function bookTwoTables({ page, phone }: FramedPhone) {
  const email = `mia.${String(Math.random()).slice(2)}@example.com`;
  const bookings = async () =>
    (await sandboxRecords(page)).bookings.filter(({ visitor }) => visitor.email === email);

  await follow(page, `/reservations/edit-details?reservationDate=${someDayOf("05")}`);
  await phone.getByRole("dialog").getByRole("button", { name: "SELECT" }).first().click();
  await phone.getByRole("radio", { checked: true, name: "6:30 PM" }).waitFor();
  await chooseParty(phone, 5);
  await phone.getByLabel("First Name*").fill("Mia");
  await phone.getByLabel("Last Name*").fill("Marsh");
  await phone.getByLabel("Phone Number*").fill("4075550199");
  await phone.getByLabel("Email*").fill(email);
  await press(phone, "RESERVE");
  await phone.getByText("Your reservation has been confirmed").waitFor();

  const [{ restaurant }] = await bookings();
  const reservationInfo = {
    restaurantNum: String(restaurant),
    userDetail: { firstName: "Mia", lastName: "Marsh", phone: "4075550199", email },
    timeSlot: { reservationDate: someDayOf("06"), reservationTime: "06:30 PM" },
    partySize: 3,
    seatingType: "STANDARD",
  };
  await page.request.post("/PQ/api/reservations", { data: { reservationInfo } });
  const [own, other] = (await bookings()).map(({ confirmationNumber }) => confirmationNumber);
  return {
    own,
    other,
    /** The party size of each booking, or "cancelled", in the order of booking. */
    parties: async () =>
      (await bookings()).map(({ cancelled, partySize }) => (cancelled ? "cancelled" : partySize)),
  };
}

export async function chooseParty(phone: FramedPhone["phone"], guests: number) {
  await phone.getByRole("button", { name: /^Party Size/ }).click();
  await phone.getByRole("radio", { name: `${guests} guests`, exact: true }).click();
  await phone.getByRole("radio", { checked: true, name: "6:30 PM" }).waitFor();
}
