// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ReservationSelectedCTA } from "../form/form-parts";
import { kissimmee, mia, openReservations } from "../testing/open-reservations";
import { ReservationConfirmation as SiteConfirmation } from "../web/reservation-confirmation";
import { CancelledDialog } from "./cancelled-dialog";
import { ReservationConfirmation } from "./confirmation/reservation-confirmation";
import { GeneralInfo } from "./guest/general-info";
import { MyReservations } from "./mine/my-reservations";
import { ReservationsPage } from "./reservations-page";
import { ReserveTablePage } from "./reserve-table-page";

type Guest = Awaited<ReturnType<typeof openReservations>>;
let guest: Guest;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date("2026-05-01T16:00:00Z"), toFake: ["Date"] });
  guest = await openReservations();
  guest.app.root.onAppLayout({ width: 390, height: 844 });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

function show(page: ReactNode) {
  const around = (shown: ReactNode) => (
    <StoreProvider store={guest.app.root}>
      <OverlayHost>{shown}</OverlayHost>
    </StoreProvider>
  );
  const { rerender } = render(around(page));
  return (next: ReactNode) => rerender(around(next));
}

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
const isDisabled = (name: string) =>
  screen.getByRole("button", { name }).getAttribute("aria-disabled") === "true";

/** Adds the reservation "R1", which the links name. */
function addBooking() {
  guest.app.sandbox.world.bookings.set("R1", {
    confirmationNumber: "R1",
    restaurant: kissimmee,
    partySize: 4,
    seatingType: "STANDARD",
    at: new Date("2026-05-20T18:30:00-04:00").getTime(),
    eventInfo: {},
    visitor: mia,
  });
}

/** Holds back requests to change a reservation until the returned function is called. */
function holdChange() {
  const { sandbox } = guest.app;
  const handle = sandbox.handle.bind(sandbox);
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  sandbox.handle = async (request) => {
    if (request.method === "PUT") await held;
    return handle(request);
  };
  return release;
}

const page = { isInTabs: false, onCancellationEnd: () => {} };

test("leaving a change keeps the reservation as it was, and the next table is a new reservation", async () => {
  addBooking();
  // The party sizes were open in the last form.
  guest.model.currentSelectedCTA = ReservationSelectedCTA.GUESTS;
  const onLinkFollowed = vi.fn();
  const showNext = show(
    <ReserveTablePage confirmationNumber="R1" onLinkFollowed={onLinkFollowed} />,
  );
  await screen.findByRole("button", { name: "Party Size 4 Guests" });
  await screen.findByRole("radio", { checked: true, name: "6:30 PM" });
  expect(isDisabled("UPDATE RESERVATION")).toBe(true);
  press(/^Party Size/);
  fireEvent.click(screen.getByRole("radio", { name: "3 guests" }));
  await waitFor(() => expect(isDisabled("UPDATE RESERVATION")).toBe(false));

  showNext(<ReservationsPage {...page} />);
  await guest.search();
  await screen.findByRole("button", { name: "Party Size 2 Guests" });
  Object.assign(guest.model, mia);
  fireEvent.change(screen.getByLabelText("Email*"), { target: { value: "leo@example.com " } });
  press("RESERVE");
  await waitFor(() => expect(guest.bookings()).toHaveLength(2));
  expect([guest.sent("PUT"), onLinkFollowed.mock.calls]).toEqual([[], [[]]]);
  expect(guest.bookings()[0].partySize).toBe(4);
});

test("the confirmation doesn't show a change that wasn't sent", async () => {
  addBooking();
  const showNext = show(<ReserveTablePage confirmationNumber="R1" onLinkFollowed={() => {}} />);
  await screen.findByRole("radio", { checked: true, name: "6:30 PM" });
  press(/^Party Size/);
  fireEvent.click(screen.getByRole("radio", { name: "3 guests" }));
  guest.app.sandbox.faults.add({ effect: "refused", endpoint: "GET_RESERVATIONS", times: 1 });
  showNext(<ReservationConfirmation />);
  fireEvent.click(await screen.findByRole("button", { name: "Try again" }));
  await screen.findByText("4 Guests");
});

test("the confirmation shows a change that ends after the guest has gone back to it", async () => {
  addBooking();
  const showNext = show(<ReserveTablePage confirmationNumber="R1" onLinkFollowed={() => {}} />);
  await screen.findByRole("radio", { checked: true, name: "6:30 PM" });
  press(/^Party Size/);
  fireEvent.click(screen.getByRole("radio", { name: "3 guests" }));
  await screen.findByRole("radio", { checked: true, name: "6:30 PM" });
  const release = holdChange();
  press("UPDATE RESERVATION");
  showNext(<ReservationConfirmation />);
  await screen.findByText("4 Guests");
  release();
  await screen.findByText("3 Guests");
});

test("signing in replaces the empty contact form with a summary", async () => {
  await guest.search();
  show(<ReservationsPage {...page} />);
  screen.getByLabelText("Email*");
  guest.app.mockSignIn("ana@example.com");
  await guest.app.root.user.doLogin();
  await screen.findByRole("button", { name: "Edit Contact Details" });
});

test("an invalid phone number shows its error to a signed-in guest", async () => {
  guest.app.mockSignIn("ana@example.com");
  await guest.app.root.user.doLogin();
  await guest.search();
  show(<ReservationsPage {...page} />);
  press("Edit Contact Details");
  fireEvent.change(screen.getByLabelText("Phone Number*"), { target: { value: "407555" } });
  press("RESERVE");
  await screen.findByText("Phone number is not valid");
  expect(guest.sent("POST")).toEqual([]);
});

test("the note that no close time is free shows only after the times have loaded", async () => {
  await guest.search();
  show(<ReservationsPage {...page} />);
  const time = await screen.findByRole("radio", { name: "6:30 PM" });
  await guest.store.getRestaurantTimeslots();
  await waitFor(() => expect(time.isConnected).toBe(false));
  expect(screen.queryByText(/within 15 minutes/)).toBeNull();
  guest.model.restAvailableSlotsResp = [{ time: "20:00:00", seatingTypes: ["STANDARD"] }];
  await screen.findByText(/within 15 minutes/);
});

test("the preferred time stays if its sheet is closed or confirmed without a change", async () => {
  await guest.search();
  show(<ReservationsPage {...page} />);
  await screen.findByRole("radio", { name: "6:30 PM" });
  press(/^Preferred Time/);
  press("close");
  await screen.findByRole("radio", { name: "6:30 PM" });
  press(/^Preferred Time/);
  press("Preferred Time, 6:30 PM");
  press("CONFIRM");
  await screen.findByRole("radio", { checked: true, name: "6:30 PM" });
});

test.each([
  ["two tabs", <ReservationsPage key="both" {...page} />],
  ["the form alone", <ReserveTablePage key="form" onLinkFollowed={() => {}} />],
])(
  "requests and answers are sent with one reservation only, on the page with %s",
  async (_, form) => {
    const answers = {
      showSpecialRequests: true,
      specialRequestsText: "A cake",
      reservationTypeIsBusiness: true,
      isFirstTime: true,
      isFirstTimeAtLocation: true,
    };
    Object.assign(guest.model, answers);
    show(form);
    expect(guest.model).toMatchObject(answers);
    cleanup();
    await guest.book("2026-05-20");
    expect(guest.bookings()[0].eventInfo).toMatchObject({ specialRequests: "A cake" });
    expect(guest.model).toMatchObject(answers);
    show(form);
    expect(guest.model).toMatchObject({
      showSpecialRequests: false,
      specialRequestsText: "",
      reservationTypeIsBusiness: undefined,
      isFirstTime: false,
      isFirstTimeAtLocation: false,
    });
  },
);

test("signing in on the page with the guest's reservations shows them", async () => {
  await guest.book("2026-05-20", { ...mia, email: "ana@example.com" });
  show(<MyReservations />);
  guest.app.mockSignIn("ana@example.com");
  await guest.app.root.user.doLogin();
  await screen.findByText("Upcoming");
});

test("cancelling a table in the list doesn't leave the last one's requests for the next", async () => {
  guest.app.mockSignIn("ana@example.com");
  await guest.app.root.user.doLogin();
  Object.assign(guest.model, { showSpecialRequests: true, specialRequestsText: "A cake" });
  await guest.book("2026-05-20", { ...mia, email: "ana@example.com" });
  show(<MyReservations />);
  fireEvent.click(await screen.findByRole("button", { name: "Cancel" }));
  press("YES");
  await waitFor(() => expect(guest.bookings()).toEqual([]));
  cleanup();
  show(<ReserveTablePage onLinkFollowed={() => {}} />);
  expect(guest.model.specialRequestsText).toBe("");
});

test("a link's cancellation can be repeated after an error, and the form stays free for a new table", async () => {
  addBooking();
  const onCancellationEnd = vi.fn();
  show(<ReservationsPage {...page} cancelledNumber="R1" onCancellationEnd={onCancellationEnd} />);
  guest.app.sandbox.faults.add({ effect: "refused", endpoint: "RESERVATIONS", times: 1 });
  press("YES");
  press("YES");
  await waitFor(() => expect(onCancellationEnd).toHaveBeenCalledOnce());
  expect(guest.dialog).toBeTruthy();
  expect([guest.model.confirmationNumber, guest.bookings().length]).toEqual(["", 1]);

  press("YES");
  await screen.findByText("Reservation Cancelled Successfully");
  expect(guest.bookings()).toEqual([]);
});

test("the dialog after cancelling on the confirmation doesn't cover a form that a link opens", async () => {
  addBooking();
  guest.model.confirmationNumber = "R1";
  await guest.store.cancelReservation();
  const showNext = show(<ReservationsPage {...page} />);
  await screen.findByRole("button", { name: "RESERVE" });
  expect(screen.queryByText("Reservation Cancelled Successfully")).toBeNull();
  showNext(<CancelledDialog isOnConfirmation />);
  await screen.findByText("Reservation Cancelled Successfully");
});

test("the checkbox for all sister brands is checked only while each single one is", () => {
  const { model } = guest;
  show(<GeneralInfo />);
  const all = screen.getByRole("checkbox", { name: /affiliated concepts/ });
  const clubs = model.secondarySignupSources.map(({ clubName }) => clubName);
  const state = () => [all.getAttribute("aria-checked"), model.secondarySubscriptions];
  expect(state()).toEqual(["false", []]);
  fireEvent.click(all);
  expect(state()).toEqual(["true", clubs]);
  fireEvent.click(screen.getByRole("checkbox", { name: "Mallowmere" }));
  expect(state()).toEqual(["false", clubs.filter((club) => club !== "MQ")]);
  fireEvent.click(screen.getByRole("checkbox", { name: "Mallowmere" }));
  expect(state()[0]).toBe("true");
  fireEvent.click(screen.getByRole("checkbox", { name: /special offers/ }));
  expect([model.secondarySub, model.secondarySubscriptions]).toEqual([false, []]);
  expect(screen.queryByRole("checkbox", { name: /affiliated concepts/ })).toBeNull();
});

test("in a reset form, choosing the special offers doesn't choose the sister brands' news", () => {
  const { model } = guest;
  model.secondarySubscriptions = model.secondarySignupSources.map(({ clubName }) => clubName);
  model.reset();
  show(<GeneralInfo />);
  fireEvent.click(screen.getByRole("checkbox", { name: /special offers/ }));
  screen.getByRole("checkbox", { checked: false, name: /affiliated concepts/ });
  expect(model.secondarySubscriptions).toEqual([]);
});

test("a reservation's confirmation opens the restaurant's PDF menu", async () => {
  const openLink = vi.fn(async () => true);
  guest = await openReservations({ brand: "QN", platform: { openLink } });
  await guest.search(5002);
  guest.model.confirmationNumber = "R1";
  show(<ReservationConfirmation />);
  fireEvent.click(await screen.findByRole("button", { name: "View PDF Menu" }));
  expect(openLink).toHaveBeenCalledWith(guest.model.pdfMenuUrl);
});

test("the site's confirmation waits for its own table, and stays below the dialog after cancelling", async () => {
  addBooking();
  await guest.search();
  show(<SiteConfirmation confirmationNumber="R1" />);
  expect(screen.queryByText(/has been confirmed/)).toBeNull();
  await screen.findByText("4 Guests");
  press("Cancel Reservation");
  press("YES");
  await screen.findByText("Reservation Cancelled Successfully");
  screen.getByText("4 Guests");
});
