// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import type { Position } from "vornix/core/platform-util";
import { locationGranted } from "vornix/core/testing/memory-platform";
import { StoreProvider } from "vornix/core/use-store";
import { MenuList } from "vornix/features/ordering/menu-list";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { findGuest } from "../../../../../../sandbox/world/guests";
import { startOrder } from "../../../../../../sandbox/world/session";
import { WaitListVisibility } from "../check-in/wait-list-visibility";
import { openJoinScreen, type WaitlistGuest } from "../testing/waitlist-guest";
import { CheckInPage } from "./check-in/check-in-page";
import { entryText } from "./details/share-entry";
import { WaitlistDetailsPage } from "./details/waitlist-details-page";
import { EditWaitlistMobile } from "./edit/edit-waitlist-mobile";
import { EstimatedWaitTime } from "./form/estimated-wait-time";
import { JoinWaitlistPage } from "./join/join-waitlist-page";

afterEach(cleanup);

const atRestaurant: Position = { coords: { latitude: 28.4857, longitude: -81.4312 } };
const atHome: Position = { coords: { latitude: 28.6, longitude: -81.4 } };

async function openGuest(findPosition: () => Promise<Position | null> = async () => atHome) {
  const guest = await openJoinScreen(1001, {
    factories: { waitListVisibility: (root) => new WaitListVisibility(root) },
    platform: {
      getForegroundLocationPermissions: async () => locationGranted,
      getCurrentGeoCoords: findPosition as () => Promise<Position>,
    },
  });
  guest.root.onAppLayout({ width: 390, height: 844 });
  return guest;
}

function show({ root }: WaitlistGuest, page: ReactNode) {
  const around = (shown: ReactNode) => (
    <StoreProvider store={root}>
      <OverlayHost>{shown}</OverlayHost>
    </StoreProvider>
  );
  const { rerender } = render(around(page));
  return (next: ReactNode) => rerender(around(next));
}

const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const isDisabled = (name: string) =>
  screen.getByRole("button", { name }).getAttribute("aria-disabled") === "true";

test("two presses join once, and a refusal keeps the form's data", async () => {
  const guest = await openGuest();
  const showEntry = vi.fn();
  runInAction(() => {
    guest.root.menuList = new MenuList(guest.root);
  });
  show(guest, <JoinWaitlistPage goBack={vi.fn()} showEntry={showEntry} />);
  await screen.findByRole("radio", { name: "2 guests" });
  fireEvent.change(screen.getByLabelText("First Name*"), { target: { value: "Ana (O'Brien)" } });
  fireEvent.change(screen.getByLabelText("Email*"), { target: { value: "ana" } });
  press("JOIN WAITLIST");
  await screen.findByText("Please enter a valid email");
  expect(isDisabled("JOIN WAITLIST")).toBe(true);
  fireEvent.change(screen.getByLabelText("Email*"), { target: { value: " ana@example.com " } });

  guest.sandbox.faults.add({ effect: "refused", endpoint: "WAITLIST", times: 1 });
  press("JOIN WAITLIST");
  await waitFor(() => expect(guest.dialog()).toContain("Sorry"));
  expect([showEntry.mock.calls, guest.parties()]).toEqual([[], []]);

  press("JOIN WAITLIST");
  press("JOIN WAITLIST");
  await waitFor(() => expect(showEntry).toHaveBeenCalledWith(true));
  expect(guest.parties()).toEqual([
    expect.objectContaining({
      visitor: expect.objectContaining({ firstName: "Ana OBrien", email: "ana@example.com" }),
    }),
  ]);
  expect(guest.kept("MY_LOCATIONS")).toBe('["1001"]');
});

test("a long wait is shown as the restaurant's quote if the settings have no limit for it", async () => {
  const guest = await openGuest();
  const { model } = guest;
  runInAction(() => {
    model.setAppAttributes(null);
    model.partySize = 2;
    model.waitListTimeDetails = [{ partySize: 2, lowQuote: 75, waitTimeStatus: "LONGER_WAIT" }];
  });
  show(guest, <EstimatedWaitTime />);
  screen.getByText("Estimated Wait: 75+ minutes for the party size of 2.");
});

test("signing in fills the form from the account, and later input stays when the account reloads", async () => {
  const guest = await openGuest();
  guest.app.mockSignIn("leo@example.com");
  show(guest, <JoinWaitlistPage goBack={vi.fn()} showEntry={vi.fn()} />);
  await act(() => guest.root.user.doLogin());
  expect(guest.model).toMatchObject({ firstName: "Leo", email: "leo@example.com" });
  guest.model.firstName = "Leonard";
  await act(() => guest.root.user.fetchAndUpdateUserProfile());
  expect(guest.model.firstName).toBe("Leonard");
});

test("signing in keeps the form's restaurant and party size, even if the account has a cart elsewhere", async () => {
  const guest = await openGuest();
  const { world } = guest.sandbox;
  startOrder(
    world,
    { id: "at home", brand: "PQ" },
    {
      guestId: findGuest(world, "ana@example.com")?.id,
      lines: [{ quantity: 1 }] as never,
      restaurant: 1003,
    },
  );
  guest.app.mockSignIn("ana@example.com");
  show(guest, <JoinWaitlistPage goBack={vi.fn()} showEntry={vi.fn()} />);
  fireEvent.click(await screen.findByRole("radio", { name: "4 guests" }));
  await act(() => guest.root.user.doLogin());
  expect(guest.store.restNumFromSession()).toBe(1003);
  act(() => {
    guest.root.common.timeAtAppActive = Date.now();
  });
  await waitFor(() => expect(guest.sandbox.calls.to("GET_WAIT_TIME")).toHaveLength(3));
  expect(screen.getByRole("radio", { name: "4 guests", checked: true })).toBeTruthy();
  press("JOIN WAITLIST");
  await waitFor(() => expect(guest.parties()).toMatchObject([{ restaurant: 1001, partySize: 4 }]));
});

test("UPDATE is enabled only while something differs, and the screens close when the entry ends", async () => {
  const guest = await openGuest();
  await guest.store.createWaitlist();
  // The services may send only the digits.
  guest.parties()[0].visitor.phoneNumber = "4075550142";
  const close = vi.fn();
  const leaveForm = vi.fn();
  show(
    guest,
    <>
      <WaitlistDetailsPage editEntry={vi.fn()} goBack={close} isNew />
      <EditWaitlistMobile goBack={leaveForm} />
    </>,
  );
  await screen.findByText("Thank you for joining the waitlist.");
  await waitFor(() => expect(guest.model.waitListTimeDetails).toHaveLength(10));
  expect(screen.getByLabelText("Phone Number*")).toHaveProperty("value", "(407) 555-0142");
  expect(isDisabled("UPDATE")).toBe(true);
  fireEvent.click(screen.getByRole("radio", { name: "4 guests" }));
  expect(isDisabled("UPDATE")).toBe(false);
  fireEvent.click(screen.getByRole("radio", { name: "2 guests" }));
  expect(isDisabled("UPDATE")).toBe(true);

  // The host removes the party while the app is in the background.
  guest.parties()[0].cancelled = true;
  act(() => {
    guest.root.common.timeAtAppActive = Date.now();
  });
  await waitFor(() => expect([close.mock.calls, leaveForm.mock.calls]).toEqual([[[]], [[]]]));
});

test("a second link shows the other visit, and a guest far away is asked to come closer", async () => {
  const guest = await openGuest();
  await guest.store.createWaitlist();
  const [party] = guest.parties();
  const other = { ...party, waitListId: "w2", visitId: "v2", token: "t2", partySize: 7 };
  guest.sandbox.world.parties.set("w2", other);
  const change = show(guest, <CheckInPage goBack={vi.fn()} token={party.token} />);
  await screen.findByRole("dialog", { name: "Are you here?" });
  press("OK");
  await screen.findByText("Party Size: 2");

  change(<CheckInPage goBack={vi.fn()} token="t2" />);
  await screen.findByText("Party Size: 7");
  expect(screen.queryByText("Party Size: 2")).toBeNull();
  expect(guest.parties().map(({ arrivedAt }) => arrivedAt)).toEqual([undefined, undefined]);
});

test("while a second link loads, the first visit's status isn't shown", async () => {
  const guest = await openGuest();
  await guest.store.createWaitlist();
  const [party] = guest.parties();
  const ids = { waitListId: "w2", visitId: "v2", token: "t2" };
  guest.sandbox.world.parties.set("w2", { ...party, ...ids, partySize: 7, restaurant: 1002 });
  party.cancelled = true;
  const change = show(guest, <CheckInPage goBack={vi.fn()} token={party.token} />);
  await screen.findByText(/no longer on the wait list/);

  guest.sandbox.faults.add({ effect: "slow", delay: 200, endpoint: "RESTAURANT_DETAILS" });
  change(<CheckInPage goBack={vi.fn()} token="t2" />);
  const { waitListVisibility: visit } = guest.root;
  await waitFor(() => expect(visit?.waitListVisibilityModel.visitID).toBe("v2"));
  expect(screen.queryByText(/no longer on the wait list/)).toBeNull();
  await screen.findByText("Party Size: 7");
});

test("a cancellation that ends after a second link names the other waitlist", async () => {
  const guest = await openGuest();
  await guest.store.createWaitlist();
  const [party] = guest.parties();
  const friend = { ...party, waitListId: "w2", visitId: "v2", token: "t2", partySize: 7 };
  guest.sandbox.world.parties.set("w2", friend);
  const change = show(guest, <CheckInPage goBack={vi.fn()} token={party.token} />);
  await screen.findByRole("dialog", { name: "Are you here?" });
  press("OK");
  press("Leave the line");
  guest.sandbox.faults.add({ effect: "slow", delay: 200, endpoint: "CANCEL_VISIT" });
  press("Continue");
  change(<CheckInPage goBack={vi.fn()} token="t2" />);
  await waitFor(() => expect(guest.dialog()).toMatch("removed from your other waitlist"));
  expect(guest.parties().map(({ cancelled }) => cancelled)).toEqual([true, undefined]);
});

test("a guest without a position is asked for it, and sees their place after the check-in", async () => {
  let position: Position | null = null;
  const guest = await openGuest(async () => position);
  await guest.store.createWaitlist();
  const [{ token }] = guest.parties();
  show(guest, <CheckInPage goBack={vi.fn()} token={token} />);
  await screen.findByRole("dialog", { name: /Please enable your location/ });
  press("OK");

  position = atRestaurant;
  press("CHECK IN");
  press("CHECK IN");
  await screen.findByText("You are 5th on the waitlist.");
  expect(guest.sandbox.calls.to("CHECK_IN_VISIT")).toHaveLength(1);
});

test("a link without a visit, or with an unknown one, shows what the guest can do", async () => {
  const guest = await openGuest();
  const change = show(guest, <CheckInPage goBack={vi.fn()} />);
  await screen.findByText("We can't find your place in line");
  expect(guest.dialog()).toContain("please check the url");
  change(<CheckInPage goBack={vi.fn()} token="unknown" />);
  await screen.findByRole("button", { name: "Retry" });
});

test("the shared text has the restaurant's address, also in a brand's own text or without a wait", async () => {
  const guest = await openGuest();
  await guest.store.createWaitlist();
  expect(entryText(guest.store)).toBe(
    "Hey, I have successfully joined waitlist in Orlando Millenia \n1537 Conroy Road, Orlando, FL, 32839.\nYour table will be ready in 24 - 34 minutes.\n ",
  );
  onTestFinished(forgetTexts);
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the bundle's own placeholders
  const text = "${0} in ${1.city}: ${1}";
  await initi18n({ appConfigData: { "share.waitlist_confirmation.message": text } });
  expect(entryText(guest.store)).toBe(
    "Orlando Millenia in Orlando: 1537 Conroy Road, Orlando, FL, 32839",
  );
  guest.model.lowQuote = "";
  expect(entryText(guest.store)).toMatch("32839. You will receive text message");
});
