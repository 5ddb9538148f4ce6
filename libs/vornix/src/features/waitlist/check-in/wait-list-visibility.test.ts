import { describe, expect, it, vi } from "vitest";
import type { Position } from "vornix/core/platform-util";
import { locationGranted } from "vornix/core/testing/memory-platform";
import type { TestAppOptions } from "vornix/core/testing/test-app";
import { PlatformType } from "vornix/foundation/platform-type";
import { openJoinScreen } from "../testing/waitlist-guest";
import { WaitListVisibility } from "./wait-list-visibility";

const atRestaurant: Position = { coords: { latitude: 28.4857, longitude: -81.4312 } };
const acrossTheRoad: Position = { coords: { latitude: 28.4867, longitude: -81.4312 } };
const atHome: Position = { coords: { latitude: 28.6, longitude: -81.4 } };

/** Creates a guest who has joined the line in Orlando. */
async function openGuest(
  position: Position | null = atHome,
  platform: TestAppOptions["platform"] = {},
) {
  const phone = {
    position,
    find: async () => phone.position,
    /** Delays the phone's position until the returned function is called. */
    holdPosition() {
      let find = (_: Position) => {};
      const found = new Promise<Position>((resolve) => {
        find = resolve;
      });
      phone.find = () => found;
      return find;
    },
  };
  const guest = await openJoinScreen(1001, {
    factories: { waitListVisibility: (root) => new WaitListVisibility(root) },
    platform: {
      getForegroundLocationPermissions: async () => locationGranted,
      getCurrentGeoCoords: () => phone.find(),
      ...platform,
    },
  });
  await guest.store.createWaitlist();
  /** Opens the visit of a link. */
  const follow = async (token: string) => {
    await guest.root.initComponent("WaitListVisibility", true);
    await visits().tryAutoCheckin({ token });
  };
  const visits = () => guest.root.waitListVisibility as WaitListVisibility;
  const [party] = guest.parties();
  return Object.assign(guest, {
    phone,
    follow,
    visits,
    party,
    shown: () => visits().waitListVisibilityModel,
    checkIns: () => guest.sandbox.calls.to("CHECK_IN_VISIT"),
  });
}

/** Adds another party at the same restaurant. */
async function addParty(guest: Awaited<ReturnType<typeof openGuest>>) {
  const { world } = guest.sandbox;
  const id = `w${world.nextId()}`;
  const other = { ...guest.party, waitListId: id, visitId: `v${id}`, token: `t${id}` };
  world.parties.set(id, other);
  return other;
}

describe("a guest who follows the link", () => {
  it("is checked in only once after two calls of `_doCheckin`", async () => {
    const { follow, visits, party, checkIns } = await openGuest(atHome);
    await follow(party.token);
    await Promise.all([visits()._doCheckin(), visits()._doCheckin()]);
    expect([checkIns().length, visits().hasStatus("Arrived")]).toEqual([1, true]);
  });

  it("has a visit with a flag for each way in which it was loaded", async () => {
    const { follow, visits, shown, party } = await openGuest();
    await follow(party.token);
    expect(shown()).toMatchObject({ isByVisitToken: true, isByVisitId: null });
    await visits().getWaitlistDataByVisitID("7", "1001", party.visitId);
    expect(shown()).toMatchObject({ isByVisitToken: true, isByVisitId: true });
  });

  it("is asked to come closer, is checked in on arrival, and sees each status up to the table", async () => {
    const guest = await openGuest(atHome);
    const { follow, visits, shown, phone, party, sandbox, checkIns } = guest;
    await follow(party.token);
    expect(visits().route).toBe("AUTO_CHECKIN_INPROGRESS");
    expect([shown().showRetryLocationModal, checkIns()]).toEqual([true, []]);
    expect(shown()).toMatchObject({ partySize: 2, corporationID: "7", locationNumber: "1001" });

    phone.position = atRestaurant;
    await Promise.all([visits().tryCheckIn(), visits().tryCheckIn()]);
    await visits().tryCheckIn();
    expect(checkIns()).toHaveLength(1);
    expect(visits().route).toBe("AUTO_CHECKIN_SUCCESS_WO_FWLV");
    expect([shown().showJoinWaitlistSuccessModal, shown().isCheckinLoading]).toEqual([true, false]);

    const routes = [];
    for (const minutes of [0, 13, 12, 6]) {
      sandbox.clock.advance({ minutes });
      await visits().whenAppActive();
      routes.push([visits().route, visits().userPositionInWaitlist]);
    }
    expect(routes).toEqual([
      ["GUEST_EXCEEDS_WAITLIST_POSITION_THRESHOLD", "5<sup>th</sup>"],
      ["FULL_WAITLIST_VISIBILITY", "3<sup>rd</sup>"],
      ["GUEST_NOTIFIED", "next in line"],
      ["GUEST_ALREADY_SEATED", "next in line"],
    ]);
    expect(checkIns()).toHaveLength(1);
  });

  it.each([
    ["in front of the door", atRestaurant, "showJoinWaitlistSuccessModal"],
    ["111 metres away", acrossTheRoad, "showJoinWaitlistSuccessModal"],
    ["still at home", atHome, "showRetryLocationModal"],
    ["nowhere to be found", null, "showLocationPermissionModal"],
  ] as const)(
    "is located again, even if the app already has a position: %s",
    async (_, now, flag) => {
      const guest = await openGuest(now);
      guest.root.user.currentUserLocation = now === atHome ? atRestaurant : atHome;
      await guest.follow(guest.party.token);
      expect(guest.shown()[flag]).toBe(true);
    },
  );

  it("the visit is shown even if the phone refuses to send a position", async () => {
    const { follow, phone, party, shown, visits } = await openGuest();
    phone.find = () => Promise.reject(new Error("No permission"));
    await follow(party.token);
    expect(visits().route).toBe("AUTO_CHECKIN_INPROGRESS");
    expect(shown().showLocationPermissionModal).toBe(true);
  });

  it.each([
    ["VISITSERVICE-601", { status: 400 }, "Sorry: Visit has already arrived."],
    ["", { status: 500 }, "Sorry: Something went wrong. Unable to checkin."],
    ["", { status: 200 }, "Sorry: Something went wrong. Unable to checkin."],
  ])("sees why the check-in was refused: %s %o", async (FaultCode, { status }, text) => {
    const { follow, party, visits, sandbox, dialog, shown } = await openGuest(atRestaurant);
    const body = FaultCode ? { Detail: [{ FaultCode }] } : { responseStatus: { status: "FAILED" } };
    sandbox.faults.add({ effect: "refused", endpoint: "CHECK_IN_VISIT", status, body });
    await follow(party.token);
    expect([dialog(), visits().route]).toEqual([text, "AUTO_CHECKIN_ERROR"]);
    expect([shown().isCheckinLoading, visits().hasStatus("Arrived")]).toEqual([false, false]);
  });

  it("isn't checked in again after a restart, even if the service still sends the old status", async () => {
    const guest = await openGuest(atRestaurant);
    await guest.follow(guest.party.token);
    await guest.restart();
    guest.party.arrivedAt = undefined;
    await guest.follow(guest.party.token);
    expect(guest.visits().route).toBe("GUEST_EXCEEDS_WAITLIST_POSITION_THRESHOLD");
    expect(guest.checkIns()).toHaveLength(1);
  });
});

describe("a link", () => {
  it("shows that its visit is cancelled, and doesn't check in", async () => {
    const { follow, party, visits, checkIns } = await openGuest(atRestaurant);
    party.cancelled = true;
    await follow(party.token);
    expect([visits().route, checkIns()]).toEqual(["GUEST_WAITLIST_CANCELLED", []]);
  });

  it("shows an error if its visit can't be loaded, and works when it is opened again", async () => {
    const { follow, party, visits, shown, sandbox } = await openGuest();
    const fault = { effect: "refused", endpoint: "GET_VISIT_BY_TOKEN", times: 1 } as const;
    const texts = [];
    for (const body of [{ Detail: [{ FaultCode: "INSIGHTSERVICE-2" }] }, {}]) {
      sandbox.faults.add({ ...fault, body });
      await follow(party.token);
      texts.push([shown().wlErrorCode, shown().wlErrorMessage?.slice(0, 20)]);
    }
    expect(texts).toEqual([
      ["Still Processing", "We are still process"],
      ["", "Something went wrong"],
    ]);
    await visits().whenAppActive();
    expect(visits().route).toBe("GET_WAITLIST_DETAILS_ERROR");
    await follow(party.token);
    expect(visits().route).toBe("AUTO_CHECKIN_INPROGRESS");
  });

  it("shows an error if it names no visit, and clears the previous visit", async () => {
    const { follow, party, visits, shown, dialog, sandbox } = await openGuest();
    await follow(party.token);
    await follow("");
    expect(dialog()).toBe("Something went wrong: please check the url and try again");
    sandbox.calls.clear();
    await visits().whenAppActive();
    expect([shown().visitData, visits().route, sandbox.calls.all]).toEqual([null, null, []]);
  });

  it("ends the check-in of the previous visit if it opens another one", async () => {
    const guest = await openGuest();
    const { follow, party, phone, visits, shown, checkIns } = guest;
    const other = await addParty(guest);
    const find = phone.holdPosition();
    const first = follow(party.token);
    await vi.waitFor(() => expect(visits()?.route).toBe("AUTO_CHECKIN_INPROGRESS"));
    await visits().whenAppActive();
    phone.find = async () => atHome;
    await follow(other.token);
    find(atRestaurant);
    await first;
    expect(checkIns()).toEqual([]);
    expect(shown()).toMatchObject({ visitID: other.visitId, showRetryLocationModal: true });
  });

  it.each([true, false])(
    "isn't replaced by an older one whose response is late (valid: %s)",
    async (isValid) => {
      const guest = await openGuest();
      const other = await addParty(guest);
      guest.sandbox.faults.add({
        effect: "slow",
        delay: 40,
        endpoint: "GET_VISIT_BY_TOKEN",
        times: 1,
      });
      await guest.root.initComponent("WaitListVisibility");
      const late = guest.visits().tryAutoCheckin({ token: guest.party.token });
      await guest.visits().tryAutoCheckin({ token: isValid ? other.token : "" });
      await late;
      expect(guest.shown().visitID).toBe(isValid ? other.visitId : undefined);
    },
  );

  it("can also name the visit by its three ids", async () => {
    const { party, visits, root, shown } = await openGuest();
    await root.initComponent("WaitListVisibility", true);
    const ids = { corporationId: "7", locationNumber: "1001", visitId: party.visitId };
    await visits().tryAutoCheckin(ids);
    expect([shown().visitData?.id, shown().restaurantDetails?.restaurantName]).toEqual([
      party.visitId,
      "Orlando Millenia",
    ]);
  });
});

describe("leaving the line", () => {
  it.each(["during", "after"])(
    "sends one request, ends the entry, and ignores a position that is found %s it",
    async (when) => {
      const { follow, party, visits, model, kept, phone, sandbox, checkIns } = await openGuest();
      await follow(party.token);
      const find = phone.holdPosition();
      const checkIn = visits().tryCheckIn();
      const presses = [visits().leaveTheLine(), visits().leaveTheLine()];
      if (when === "during") find(atRestaurant);
      expect(await Promise.all(presses)).toEqual([true, true]);
      expect(await visits().leaveTheLine()).toBe(true);
      expect(sandbox.calls.to("CANCEL_VISIT")).toHaveLength(1);
      find(atRestaurant);
      await checkIn;
      expect([model.waitListId, kept("WAITLIST_ID"), kept("VISIT_ID")]).toEqual([
        "",
        undefined,
        undefined,
      ]);
      // The service may still send the old status.
      party.cancelled = false;
      await visits().whenAppActive();
      expect([visits().route, checkIns()]).toEqual(["GUEST_WAITLIST_CANCELLED", []]);
    },
  );

  it("affects only its own visit if another one is opened meanwhile", async () => {
    const guest = await openGuest();
    const { follow, party, visits, shown, sandbox } = guest;
    const other = await addParty(guest);
    await follow(party.token);
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "CANCEL_VISIT", times: 1 });
    const first = visits().leaveTheLine();
    await follow(other.token);
    shown().showLeaveWaitlistModal = true;
    sandbox.faults.add({ effect: "refused", endpoint: "CANCEL_VISIT", times: 1 });
    const second = visits().leaveTheLine();
    expect(await Promise.all([first, second])).toEqual([true, false]);
    expect([party.cancelled, other.cancelled]).toEqual([true, undefined]);
    expect([shown().showLeaveWaitlistModal, visits().hasStatus("Cancelled")]).toEqual([
      true,
      false,
    ]);
  });

  it("keeps the guest's own entry if the link has opened another visit", async () => {
    const guest = await openGuest();
    const other = await addParty(guest);
    await guest.follow(other.token);
    expect(await guest.visits().leaveTheLine()).toBe(true);
    expect([other.cancelled, guest.party.cancelled]).toEqual([true, undefined]);
    expect(guest.model.waitListId).toBe(guest.party.waitListId);
    expect(guest.kept("WAITLIST_ID")).toBe(guest.party.waitListId);
  });

  it.each([
    [
      { Detail: [{ FaultCode: "KRV-901" }] },
      400,
      "The waitlist cannot be cancelled for the current visit",
    ],
    [{}, 500, "Something went wrong. Unable to leave the waitlist"],
    [null, 200, "Something went wrong. Unable to leave the waitlist"],
  ])("shows an error when it fails: %o", async (body, status, text) => {
    const { follow, party, visits, model, sandbox, dialog } = await openGuest();
    await follow(party.token);
    sandbox.faults.add({ effect: "refused", endpoint: "CANCEL_VISIT", status, body });
    expect(await visits().leaveTheLine()).toBe(false);
    expect(dialog()).toBe(`Sorry: ${text}`);
    expect(model.waitListId).toBe(party.waitListId);
  });
});

it("on the web, joining opens the confirmation, and leaving opens the restaurant's page", async () => {
  const guest = await openGuest(atHome, { PLATFORM_TYPE: PlatformType.WEB });
  expect(guest.routes()).toEqual(["/wait-list/confirmation"]);
  await guest.follow(guest.party.token);
  await guest.visits().leaveTheLine();
  expect(guest.visits().route).toBeNull();
  expect(guest.routes().at(-1)).toBe(
    "/locations/fl/orlando/orlando-millenia/1001?from=cancel_waitlist",
  );
});

it("ordering ahead opens the menu of the visit's restaurant for a dine-in order", async () => {
  const { follow, party, visits, app } = await openGuest();
  await follow(party.token);
  visits().onPreorderDineInButtonPress();
  expect(app.phone.openedRoutes.at(-1)).toEqual({
    path: "/menu",
    params: [{ name: "dineInObj", value: '{"orderType":"dinein","restaurantNum":"1001"}' }],
  });
});
