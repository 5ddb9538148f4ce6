import { describe, expect, it, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import type { Effect } from "../../../../../sandbox/frame/faults";
import { JoinWaitlist } from "./join-waitlist";
import { openJoinScreen } from "./testing/waitlist-guest";

const sorry = "Sorry, something went wrong";
const noWaitTime = `${sorry}: Unable to get wait-time, please try again later.`;
const hour = 60 * 60 * 1000;

describe("the form", () => {
  it("shows the restaurant chosen last, even if another one loads later", async () => {
    const { store, model, sandbox, chooseRestaurant } = await openJoinScreen(1001);
    model.partySize = 5;
    await store.getJoinWaitListData();
    expect(model.partySize).toBe(5);

    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "GET_WAIT_TIME", times: 1 });
    const late = store.getJoinWaitListData();
    await chooseRestaurant(1003);
    await store.getJoinWaitListData();
    await late;
    expect(model).toMatchObject({ restaurantName: "Tampa Westshore", partySize: 2 });
    expect(model.estimatedWaitTime).toMatchObject({ lowQuote: 54, waitTimeStatus: "AVAILABLE" });
  });

  it("is disabled while its restaurant's waitlist is closed", async () => {
    const guest = await openJoinScreen(1013);
    expect(guest.dialog()).toBe("Waitlist Not Available: The waitlist opens at 4 PM.");
    expect(guest.store.shouldDisableJoinWL).toBe(true);
    await guest.chooseRestaurant(1001);
    await guest.store.getJoinWaitListData();
    expect(guest.store.shouldDisableJoinWL).toBe(false);
  });

  it("keeps its restaurant if the wait times can't be loaded", async () => {
    const { store, model, sandbox, dialog, events } = await openJoinScreen();
    const fault = { effect: "refused", endpoint: "GET_WAIT_TIME", times: 1 } as const;
    sandbox.faults.add({ ...fault, status: 500, body: {} });
    await store.getJoinWaitListData();
    expect([dialog(), store.isWaitlistError]).toEqual([noWaitTime, false]);
    expect(events("errorCode")).toMatchObject([{ data: { faultCode: undefined } }]);
    sandbox.faults.add({ ...fault, status: 200, body: { other: 1 } });
    await store.getJoinWaitListData();
    expect([dialog(), store.isWaitlistError]).toEqual([noWaitTime, true]);
    expect(model.restaurantName).toBe("Orlando Millenia");
  });

  it("has the PDF menu of the chosen restaurant only", async () => {
    const { store, model, sandbox, chooseRestaurant } = await openJoinScreen(5001, { brand: "QN" });
    await vi.waitFor(() => expect(model.pdfMenuUrl).toMatch("menu-pdf/5001"));
    sandbox.faults.add({ effect: "refused", endpoint: "RESTAURANT_PDF_CONF" });
    await chooseRestaurant(5003);
    await store.getJoinWaitListData();
    expect(model.pdfMenuUrl).toBe("");
  });

  it("is filled from the account after a sign-in", async () => {
    const guest = await openJoinScreen();
    guest.store.setUserInfoForWaitlistForm();
    expect(guest.model.phoneNumber).toBe("(407) 555-0142");
    guest.app.mockSignIn("leo@example.com");
    await guest.root.user.doLogin();
    guest.store.setUserInfoForWaitlistForm();
    expect(guest.model).toMatchObject({ firstName: "Leo", email: "leo@example.com" });
    await guest.root.user.logout();
    expect(guest.kept("USER_JOINWAITLIST_DETAILS")).toBeUndefined();
  });
});

describe("joining", () => {
  it("hides the errors of the next form until the guest sends it", async () => {
    const { store, model } = await openJoinScreen();
    model.setJoinWaitlistFormSubmitCount(1);
    await store.createWaitlist();
    expect(model.joinWaitListFormSubmitCount).toBe(0);
  });

  it("puts the guest into the line only once after three presses", async () => {
    const { store, model, parties, kept, events, sandbox } = await openJoinScreen();
    await Promise.all([store.createWaitlist(), store.createWaitlist()]);
    await store.createWaitlist();
    const [party, ...others] = parties();
    expect([others, sandbox.calls.to("WAITLIST", "POST").length]).toEqual([[], 1]);
    expect(party).toMatchObject({ restaurant: 1001, partySize: 2, visitor: { firstName: "Ana" } });
    expect(model).toMatchObject({ waitListId: party.waitListId, lowQuote: "24", highQuote: "34" });
    expect(kept("WAITLIST_ID")).toBe(party.waitListId);
    expect(kept("VISIT_ID")).toBe(JSON.stringify(party.visitId));
    expect(kept("JOIN_WAITLIST_TIMESTAMP")).toBe(String(Date.now()));
    expect(events("waitlistComplete")).toMatchObject([
      { data: { waitTime: "24 - 34 minutes", partySize: "2", restNum: "1001" } },
    ]);
  });

  it("adds no second entry if the guest has joined in another tab", async () => {
    const { root, store, parties, kept } = await openJoinScreen();
    const otherTab = new JoinWaitlist(root);
    await otherTab.getJoinWaitListData();
    await store.createWaitlist();
    await vi.waitFor(() => expect(kept("WAITLIST_ID")).toBeDefined());
    await otherTab.createWaitlist();
    expect(parties()).toHaveLength(1);
  });

  it("adds no second entry if RETRY follows a lost connection", async () => {
    const { store, model, sandbox, root, parties } = await openJoinScreen();
    sandbox.faults.add({ effect: "lost", endpoint: "WAITLIST", times: 1 });
    const joined = store.createWaitlist();
    await vi.waitFor(() => expect(root.network.networkFailed).toBe(true));
    root.network.flush();
    await joined;
    expect(parties().map(({ waitListId }) => waitListId)).toEqual([model.waitListId]);
  });

  it.each<Effect>([
    { effect: "broken", as: "page" },
    { effect: "broken", as: "half" },
    { effect: "abandoned", status: 504, delay: 10 },
  ])("isn't reported as failed if only the response is lost: %j", async (effect) => {
    const { store, sandbox, dialog, parties } = await openJoinScreen();
    sandbox.faults.add({ ...effect, endpoint: "WAITLIST", times: 1 });
    await expect(store.createWaitlist()).rejects.toMatch("may have gone through");
    expect(dialog()).toMatch("Not Confirmed Yet");
    await vi.waitFor(() => expect(parties()).toHaveLength(1));
    expect(sandbox.calls.to("WAITLIST", "POST")).toHaveLength(1);
  });

  it("uses the restaurant that the form showed", async () => {
    const { store, model, sandbox, chooseRestaurant } = await openJoinScreen(1001);
    await chooseRestaurant(1003);
    sandbox.faults.add({ effect: "slow", delay: 30, endpoint: "GET_WAIT_TIME", times: 1 });
    const late = store.getJoinWaitListData();
    await store.createWaitlist();
    await late;
    await store.getJoinWaitListData();
    expect(model.restaurantName).toBe("Orlando Millenia");
    expect(sandbox.calls.to("GET_WAIT_TIME")).toHaveLength(2);
  });

  it("stays at its restaurant on the site if another one's wait times load late", async () => {
    const platform = { PLATFORM_TYPE: PlatformType.WEB };
    const { store, model, sandbox, chooseRestaurant } = await openJoinScreen(1001, { platform });
    await store.createWaitlist();
    await chooseRestaurant(1003);
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "GET_WAIT_TIME", times: 1 });
    const late = store.getJoinWaitListData();
    await store.getWaitlist();
    await late;
    expect(model.restaurantName).toBe("Orlando Millenia");
  });

  const unable = "Unable to join Waitlist for this restaurant, Please try again later.";
  it.each([
    ["the server's message", { code: "WL401", message: "We're full." }, "We're full."],
    ["a failure without a message", { status: 500, body: {} }, unable],
    ["an empty response", { status: 200, body: { other: 1 } }, unable],
    ["an entry without ids", { status: 200, body: { waitListInfo: { a: 1 } } }, unable],
  ])("shows an error when it fails, and can be repeated: %s", async (_, fault, text) => {
    const { store, model, sandbox, dialog, kept, root } = await openJoinScreen();
    sandbox.faults.add({ effect: "refused", endpoint: "WAITLIST", times: 1, ...fault });
    await expect(store.createWaitlist()).rejects.toBe(text);
    expect(dialog()).toBe(`${sorry}: ${text}`);
    expect(root.appMessages.additionalMessages?.[0]).toMatch("open the link in our text message");
    expect([model.waitListId, model.isCTALoading, model.firstName]).toEqual(["", false, "Ana"]);
    expect(kept("JOIN_WAITLIST_TIMESTAMP")).toBeUndefined();
    await store.createWaitlist();
    expect(model.waitListId).not.toBe("");
  });

  it("joining succeeds without a visit id", async () => {
    const { store, model, sandbox, kept } = await openJoinScreen();
    const body = { waitListInfo: { waitListDetail: { waitListId: "w1", partySize: 2 } } };
    sandbox.faults.add({ effect: "refused", endpoint: "WAITLIST", status: 200, body });
    await store.createWaitlist();
    expect([model.waitListId, kept("WAITLIST_ID"), kept("VISIT_ID")]).toEqual([
      "w1",
      "w1",
      undefined,
    ]);
  });
});

/** Opens the app for a guest who has just joined. */
async function openEntry() {
  const guest = await openJoinScreen();
  await guest.store.createWaitlist();
  return guest;
}

describe("an entry", () => {
  it("is restored after a restart, and its details load in the background", async () => {
    const guest = await openEntry();
    const { waitListId } = guest.model;
    await guest.restart();
    expect(guest.model.waitListId).toBe(waitListId);
    await vi.waitFor(() => expect(guest.model.restaurantName).toBe("Orlando Millenia"));
    expect(guest.root.user.analyticsModel._waitListData).toBeUndefined();
    expect(guest.dialog()).toBeNull();
  });

  it.each([
    ["yes, within three hours", 3 * hour - 1, true, true],
    ["no, after three hours, but a screen can still load it", 3 * hour, false, true],
    ["no, after more than three hours", 3 * hour + 1, false, false],
    ["no, without the time of joining, but a screen can still load it", null, false, true],
  ])("is restored after a restart: %s", async (_, age, isRestored, isAsked) => {
    const guest = await openEntry();
    if (age === null) guest.app.phone.texts.local.delete("JOIN_WAITLIST_TIMESTAMP");
    else vi.setSystemTime(Date.now() + age);
    await guest.restart();
    expect(guest.model.waitListId !== "").toBe(isRestored);
    await guest.store.getWaitlist();
    expect(guest.sandbox.calls.to("GET_WAITLIST")).toHaveLength(isAsked ? 1 : 0);
    expect(guest.kept("WAITLIST_ID") !== undefined).toBe(isAsked);
  });

  it("is deleted once it has ended, and the guest can join again", async () => {
    const guest = await openEntry();
    guest.parties()[0].cancelled = true;
    await guest.store.getWaitlist();
    expect(guest.dialog()).toBe("Oops!: This Waitlist has expired.");
    expect([guest.model.waitListId, guest.kept("WAITLIST_ID")]).toEqual(["", undefined]);
    guest.root.appMessages.dialogOptions?.okBtnOnClick?.();
    expect(guest.routes().at(-1)).toBe("/JoinWaitlist");
  });

  it.each([
    ["a failure without a message", { status: 500, body: {} }],
    ["a server error", { status: 503, code: "X", message: "Later." }],
    ["an expired session", { status: 401, code: "X", message: "Who are you?" }],
  ])("is kept after %s", async (_, fault) => {
    const guest = await openEntry();
    const { waitListId } = guest.model;
    guest.sandbox.faults.add({ effect: "refused", endpoint: "GET_WAITLIST", ...fault });
    await guest.store.getWaitlist();
    expect(guest.dialog()).toBe(noWaitTime);
    expect([guest.model.waitListId, guest.kept("WAITLIST_ID")]).toEqual([waitListId, waitListId]);
  });

  it("is changed only once after two presses, and an older response doesn't undo the change", async () => {
    const { store, model, sandbox, parties, events } = await openEntry();
    await store.getEditWaitlistData();
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "GET_WAITLIST", times: 1 });
    const { partySize } = parties()[0];
    const answers = [store.getWaitlist()];
    await Promise.all([store.editPartySize(7), store.editPartySize(7)]);
    parties()[0].partySize = partySize;
    await Promise.all(answers);
    expect(model).toMatchObject({ partySize: 7, isEditWLConfirmation: true });
    expect(sandbox.calls.to("WAITLIST", "PUT")).toHaveLength(1);
    expect(events("waitlistPartyUpdate")).toMatchObject([
      { data: { waitTime: "34 - 44 minutes" } },
    ]);
  });

  it("keeps input that is made while it reloads, and drops input that isn't sent", async () => {
    const { store, model, parties } = await openEntry();
    parties()[0].visitor.lastName = "Lopez";
    const load = store.getEditWaitlistData();
    model.partySize = 4;
    await load;
    expect(model).toMatchObject({ partySize: 4, lastName: "Lopez" });
    const reload = store.getWaitlist();
    expect(model).toMatchObject({ partySize: 2, lastName: "Lopez" });
    await reload;
  });

  it("hides the account's contact data after the sign-out, but still sends it with changes", async () => {
    const guest = await openJoinScreen();
    const { user } = guest.root;
    const look = async () => {
      await guest.root.initComponent("JoinWaitlist");
      await guest.store.getEditWaitlistData();
      return guest.model;
    };
    guest.app.mockSignIn("ana@example.com");
    await user.doLogin();
    guest.store.setUserInfoForWaitlistForm();
    await guest.store.createWaitlist();

    await user.logout();
    expect(await look()).toMatchObject({ firstName: "", phoneNumber: "", email: "" });
    await guest.store.editPartySize(4);
    const visitor = { firstName: "Ana", email: "ana@example.com" };
    expect(guest.parties()).toMatchObject([{ partySize: 4, visitor }]);

    await user.doLogin();
    expect(await look()).toMatchObject(visitor);
  });

  it("has the same hold time after a restart as in the form to join", async () => {
    const guest = await openEntry();
    const { estimatedTime } = guest.model;
    await guest.restart();
    await guest.store.getEditWaitlistData();
    expect(estimatedTime?.waitListAutoRemoveMinutes).toBe(15);
    expect(guest.model.estimatedTime).toEqual(estimatedTime);
  });

  it("has the party size that was chosen last, even if an earlier change is slow", async () => {
    const { store, model, sandbox, parties } = await openEntry();
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "WAITLIST", times: 1 });
    await Promise.all([4, 6].map((size) => store.editPartySize(size)));
    expect([model.partySize, parties()[0].partySize]).toEqual([6, 6]);
    await Promise.all([4, 6, 4].map((size) => store.editPartySize(size)));
    expect([model.partySize, parties()[0].partySize]).toEqual([4, 4]);
  });

  it("stays unchanged if a change is refused", async () => {
    const { store, model, sandbox, dialog } = await openEntry();
    sandbox.faults.add({ effect: "refused", endpoint: "WAITLIST", status: 500, body: {} });
    await store.editPartySize(7);
    expect(dialog()).toBe(`${sorry}: Unable to Update Party Size, Please try again later`);
    expect([model.partySize, model.isCTALoading]).toEqual([2, false]);
  });
});

describe("leaving the line", () => {
  it("sends one request, and a pending response doesn't bring the entry back", async () => {
    const { store, model, sandbox, dialog, kept, events } = await openEntry();
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint: "GET_WAITLIST", method: "GET" });
    const late = store.getWaitlist();
    await Promise.all([store.deleteWaitlist(), store.deleteWaitlist()]);
    await store.deleteWaitlist();
    await late;
    expect(dialog()).toMatch("Waitlist cancellation");
    expect([model.waitListId, model.firstName, kept("WAITLIST_ID")]).toEqual(["", "", undefined]);
    expect(sandbox.calls.to("GET_WAITLIST", "DELETE")).toHaveLength(1);
    expect(events("waitlistCancel")).toHaveLength(1);
  });

  it.each([
    ["fails", { status: 500, body: {} }, `${sorry}: Unable to Delete Waitlist`],
    ["isn't confirmed", { status: 200, body: { waitListInfo: { status: "open" } } }, null],
  ])("keeps the entry if it %s", async (_, fault, text) => {
    const { store, model, sandbox, dialog } = await openEntry();
    const { waitListId } = model;
    const endpoint = "GET_WAITLIST";
    sandbox.faults.add({ effect: "refused", endpoint, method: "DELETE", ...fault });
    await store.deleteWaitlist();
    expect([dialog(), model.waitListId]).toEqual([text, waitListId]);
  });
});

describe("the confirmation", () => {
  it("shows the wait for a limited time, which starts again with the next entry", async () => {
    const { store, kept, app } = await openJoinScreen();
    app.phone.texts.local.set("hideEstimatedWaitTimeInJWC", "2026-04-30T18:00:00-04:00");
    await store.createWaitlist();
    vi.useFakeTimers({ now: Date.now() });
    await store.hideWaitTimeOnConfPage();
    expect(store.hideWaitListInfoOnConfPage).toBe(false);
    vi.advanceTimersByTime(40_000);
    await store.resetAndClearLocalStorageWLValues();
    expect(kept("hideEstimatedWaitTimeInJWC")).toBeUndefined();
    await store.hideWaitTimeOnConfPage();
    vi.advanceTimersByTime(59_999);
    expect(store.hideWaitListInfoOnConfPage).toBe(false);
    vi.advanceTimersByTime(1);
    expect(store.hideWaitListInfoOnConfPage).toBe(true);
  });

  it.each([
    ["2026-05-01T18:00:30-04:00", false],
    ["2026-05-01T15:00:00-07:00", true],
    ["soon", false],
  ])("hides the wait after the stored time, in any time zone: %s", async (end, isHidden) => {
    const { store, app } = await openEntry();
    store.hideWaitListInfoOnConfPage = false;
    app.phone.texts.local.set("hideEstimatedWaitTimeInJWC", end);
    await store.hideWaitTimeOnConfPage();
    expect(store.hideWaitListInfoOnConfPage).toBe(isHidden);
  });
});
