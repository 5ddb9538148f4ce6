import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import type { UserProfile } from "vornix/api/types/user-types";
import { openTestApp } from "vornix/core/testing/test-app";
import { pageStores } from "vornix/features/page-stores";
import { PrivateDining } from "./private-dining";

const [kissimmee, atlanta] = [1002, 1004];

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-05-06T16:00:00Z"), toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
});

/** Chooses a restaurant and fills in the request, except for its day and time. */
async function openRequest(login?: string) {
  const app = openTestApp({
    factories: { ...pageStores, privateDining: (root) => new PrivateDining(root) },
  });
  const { phone, root, sandbox } = app;
  if (login) app.mockSignIn(login);
  await root.init();
  if (login) await root.user.doLogin();
  await root.initComponent("PrivateDining");
  const store = root.privateDining as PrivateDining;
  const model = store.privateDiningModel;
  await store.selectLocation(kissimmee);
  await vi.waitFor(() =>
    expect(Number(model.selectedRestDetails?.restaurantNumber)).toBe(kissimmee),
  );

  model.setNoOfGuests("35");
  model.setSelectedPurpose("Birthday");
  if (!login) {
    model.setFirstName("Mia");
    model.setLastName("Marsh");
    model.setEmail("mia@example.com");
    model.setPhone("4075550199");
  }
  const sent = () => sandbox.calls.to("PRIVATE_DINING").map(({ body }) => body);
  const refuse = (body?: unknown) =>
    sandbox.faults.add({ effect: "refused", endpoint: "PRIVATE_DINING", status: 400, body });
  return { app, model, phone, refuse, root, sandbox, sent, store };
}

it("the list of restaurants stays open while the order's restaurant gets new hours", async () => {
  const { model, root } = await openRequest();
  model.isChangeLocationModalOpen = true;
  const detail = root.restaurant?.detail as RestaurantDetails;
  root.restaurant?.setRestaurantDetail({ ...detail, restaurantHours: [] });
  expect(root.menuList?.orderSettingsModel.currentRestaurant?.restaurantHours).toEqual([]);
  expect(model.isChangeLocationModalOpen).toBe(true);
});

const tuesday = new Date(2026, 4, 12);
const friday = new Date(2026, 4, 15);

it("two submissions at once send one request and open the confirmation", async () => {
  const { model, phone, sent, store } = await openRequest();
  await store.eventDay.choose(tuesday);
  model.setSelectedDineInTime("6:30 PM");
  model.dob = "04/09/1988";
  await Promise.all([store.createPrivateDining(), store.createPrivateDining()]);

  expect(sent()).toEqual([
    {
      restaurantNum: expect.anything(),
      userDetail: {
        firstName: "Mia",
        lastName: "Marsh",
        email: "mia@example.com",
        phoneNumber: "(407) 555-0199",
        dateOfBirth: { dobDay: 9, dobMonth: 4, dobYear: 1988 },
      },
      subscription: {
        type: "subscription",
        preferenceName: "PQ",
        signupSource: "pq_private_dining",
        subscriptionStatus: "P",
        secondarySubscriptions: [],
      },
      timeSlot: { reservationTime: "6:30 PM", reservationDate: "05/12/2026" },
      partySize: 35,
      purpose: "Birthday",
      privateDiningCheck: "Single-Check",
      eclubOptin: true,
    },
  ]);
  expect(model).toMatchObject({ showConfirmationPage: true, isPrivateDiningSubmiting: false });
  expect(phone.openedRoutes.at(-1)?.path).toBe("/private-dining/confirmation");
  expect(phone.events.slice(-2)).toMatchObject([
    { name: "Form Submit", data: { formType: "private dining" } },
    { name: "eClubOptinComplete", data: { signupChannel: "pq_signup_privateDining" } },
  ]);
});

it.each([
  ["the server's error message", { errors: [{ errorCode: "PD1", errorMessage: "Full" }] }, "Full"],
  [
    "a default message if the server sends none",
    { errors: [] },
    /^Unable to create private dining/,
  ],
])("a rejected request shows %s, and the form keeps its data", async (_name, body, message) => {
  const { model, phone, refuse, root, store } = await openRequest();
  refuse(body);
  await store.createPrivateDining();
  expect(root.appMessages.subTitles?.[0]).toEqual(expect.stringMatching(message));
  expect(model).toMatchObject({ firstName: "Mia", isPrivateDiningSubmiting: false });
  root.appMessages.dialogOptions?.okBtnOnClick?.();
  expect(phone.openedRoutes.at(-1)?.path).toBe("/private-dining/home");
});

it("choosing another day clears the time, but only once that day's hours have loaded", async () => {
  const { model, sandbox, store } = await openRequest();
  await store.eventDay.choose(tuesday);
  model.setSelectedDineInTime("6:30 PM");
  const failing = sandbox.faults.add({ effect: "refused", endpoint: "RESTAURANT_DETAILS" });
  await store.eventDay.choose(friday);
  expect(model.selectedDineInTime).toBe("6:30 PM");
  failing();
  const change = store.eventDay.choose(new Date(friday));
  expect(model.selectedDineInTime).toBe("6:30 PM");
  await change;
  expect(model.selectedDineInTime).toBe("");
});

it("a time that is chosen while its day's hours load is kept", async () => {
  const { model, store } = await openRequest();
  await store.eventDay.choose(tuesday);
  const [first, second] = model.privateDiningTimeSlots;
  model.setSelectedDineInTime(first);
  const change = store.eventDay.choose(friday);
  model.setSelectedDineInTime(second);
  await change;
  expect(model.selectedDineInTime).toBe(second);
});

it("the hours of a restaurant are ignored if another one was chosen meanwhile", async () => {
  const { model, sandbox, store } = await openRequest();
  sandbox.faults.add({ effect: "late", delay: 150, endpoint: "RESTAURANT_DETAILS", times: 1 });
  const hours = store.eventDay.choose(tuesday);
  await store.selectLocation(atlanta);
  expect(model).toMatchObject({ selectedDineInDate: "", selectedDineInTime: "" });
  await vi.waitFor(() => expect(Number(model.selectedRestDetails?.restaurantNumber)).toBe(atlanta));
  await hours;
  expect(Number(model.selectedRestDetails?.restaurantNumber)).toBe(atlanta);
});

it("a restaurant is chosen at once, even if its details load after a day is chosen", async () => {
  const { model, root, sandbox, store } = await openRequest();
  await vi.waitFor(() => expect(model.locationsList).not.toHaveLength(0));
  sandbox.faults.add({ effect: "late", delay: 150, endpoint: "RESTAURANT_DETAILS", times: 1 });
  await store.selectLocation(atlanta);
  await store.eventDay.choose(tuesday);
  await vi.waitFor(() =>
    expect(Number(root.menuList?.orderSettingsModel.currentRestaurant?.restaurantNumber)).toBe(
      atlanta,
    ),
  );
  expect(Number(model.selectedRestDetails?.restaurantNumber)).toBe(atlanta);
});

it("a request with a day keeps its restaurant when the order moves, and after a restart", async () => {
  const { app, store } = await openRequest();
  await store.eventDay.choose(tuesday);
  await app.root.menuList?.selectRestaurant(atlanta);
  const dinesAt = async () => {
    const { menuList, privateDining } = app.root;
    await vi.waitFor(() =>
      expect(Number(menuList?.orderSettingsModel.currentRestaurant?.restaurantNumber)).toBe(
        atlanta,
      ),
    );
    return Number(privateDining?.privateDiningModel.selectedRestDetails?.restaurantNumber);
  };
  expect(await dinesAt()).toBe(kissimmee);
  await app.restart();
  await app.root.initComponent("PrivateDining");
  expect(await dinesAt()).toBe(kissimmee);
});

it("reloading the account's profile keeps what the guest has changed", async () => {
  const { model, root, store } = await openRequest("ana@example.com");
  expect(model).toMatchObject({ firstName: "Ana", email: "ana@example.com" });
  model.setFirstName("Anna");
  root.user.userProfile = { ...(root.user.userProfile as UserProfile) };
  await store.init();
  root.user.userProfile = null;
  expect(model.firstName).toBe("Anna");
});

it("a late response doesn't replace the texts of the page opened last", async () => {
  const { model, root, sandbox, store } = await openRequest();
  expect(store.getContentIDsByPageType("plan")).toEqual(["floorPlanContent"]);
  expect(store.getContentIDsByPageType("corporate")).toEqual([]);
  sandbox.faults.add({ effect: "late", delay: 80, endpoint: "PRIVATE_DINING_CONTENT", times: 1 });
  await Promise.all([
    store.getPageContentWithIDs(["galleryContent"]),
    store.getPageContentWithIDs(["amenitiesContent"]),
  ]);
  expect(Object.keys(model.pageContent ?? {})).toEqual(["amenitiesContent"]);
  expect(root.appMessages.showErrorDialog).toBe(false);
});

it("loads the restaurants with private rooms, or shows an error whose button opens the home page", async () => {
  const { model, phone, root, sandbox, store } = await openRequest();
  const failing = sandbox.faults.add({
    effect: "refused",
    endpoint: "SEARCH_RESTAURANTS_FOR_PRIVATE_DINING",
  });
  await store.getPrivateDiningRestuarants();
  expect(root.appMessages.dialogOptions).toMatchObject({ undismissible: true });
  root.appMessages.dialogOptions?.okBtnOnClick?.();
  expect(phone.openedRoutes.at(-1)?.path).toBe("/home");
  failing();
  await store.getPrivateDiningRestuarants();
  expect(model.isPDEnabledForSelectedRestaurant).toBe(true);
});
