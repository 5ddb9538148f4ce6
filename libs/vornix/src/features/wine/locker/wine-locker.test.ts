import { runInAction } from "mobx";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { openMenuList } from "vornix/features/ordering/testing/open-menu-list";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { findGuest } from "../../../../../../sandbox/world/guests";
import { cellarOf } from "../../../../../../sandbox/world/lockers";
import { WineList } from "../list/wine-list";
import { refreshLocker } from "./refresh-locker";
import { WineLocker } from "./wine-locker";

const cabernet = "7001";
const sauvignon = "7012";

/** Opens the app for Ana, who has a locker at restaurant 5001. */
async function openLocker() {
  const { app, store: menuList } = await openMenuList({
    brand: "QN",
    login: "ana@example.com",
    restaurant: "5001",
    factories: {
      wineList: (root) => new WineList(root),
      wineLocker: (root) => new WineLocker(root),
    },
  });
  const store = app.root.wineLocker as WineLocker;
  const { lockers, gifts } = cellarOf(app.sandbox.world, "QN");
  const own = lockers.find(({ name }) => name === "Ana's Locker") as (typeof lockers)[number];
  await store.getCurrentUserCurrentLocationWineLockers();
  return { ...app, menuList, store, model: store.wineLockerModel, lockers, gifts, own };
}

let app: Awaited<ReturnType<typeof openLocker>>;
beforeEach(async () => {
  app = await openLocker();
});

const dialog = () => {
  const { showErrorDialog, title, subTitles } = app.root.appMessages;
  return showErrorDialog ? [title, ...(subTitles ?? [])].join(": ") : null;
};
const events = () =>
  app.phone.events.map(({ name }) => name).filter((name) => name.startsWith("wineLocker"));
const calls = (...endpoint: Parameters<typeof app.sandbox.calls.to>) =>
  app.sandbox.calls.to(...endpoint).length;
const bottle = (wine: string) => {
  const found = app.model.wineLockerDetails?.lockerWines?.find((each) => each.venueWineID === wine);
  if (!found) throw new Error(`No bottle of ${wine}`);
  return found;
};

/** Changes the current restaurant. */
function goTo(restaurantNumber: string) {
  const { orderSettingsModel } = app.menuList;
  const { currentRestaurant } = orderSettingsModel;
  if (!currentRestaurant) throw new Error("There is no restaurant yet");
  orderSettingsModel.setRestaurantDetailData({ ...currentRestaurant, restaurantNumber });
}

describe("the guest's locker", () => {
  it("is the one at the current restaurant, and its bottles are counted", async () => {
    const { model, store, own } = app;
    expect(model.hasLockerAtCurrentLocation).toBe(true);
    expect(model.wineLockerDetails).toMatchObject({ name: own.name, confirmedCount: 4 });

    await store.getLockersByLocation("5001");
    expect(model.wineLockersByLocation?.lockers).toHaveLength(2);
    goTo("5002");
    expect(model.hasLockerAtCurrentLocation).toBeUndefined();
    expect(model.wineLockersByLocation).toBeUndefined();
    await store.getCurrentUserCurrentLocationWineLockers();
    expect(model.hasLockerAtCurrentLocation).toBe(false);
    expect([calls("GUEST_AUTHENTICATION"), calls("WINE_LOCKERS_BY_OWNER")]).toEqual([1, 1]);
  });

  it("can be loaded in single steps, and the phone keeps the list of lockers", async () => {
    const { model, store, own } = app;
    Object.assign(model, { wineLockersByOwner: undefined, wineLockerDetails: undefined });
    await store.guestAuthentication();
    await store.getLockersByOwner(model.guestAuthDetails?.userID ?? "");
    const [locker] = model.wineLockersByOwner?.lockers ?? [];
    await store.getWineLockerDetails(locker.lockerID);
    expect(model.wineLockerDetails).toMatchObject({ name: own.name, confirmedCount: 4 });
    expect([calls("GUEST_AUTHENTICATION"), calls("WINE_LOCKERS_BY_OWNER")]).toEqual([2, 1]);
  });

  it("isn't shown if another restaurant is chosen while it loads", async () => {
    const { model, store, sandbox } = app;
    goTo("5002");
    goTo("5001");
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "WINE_LOCKER_DETAILS", times: 1 });
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "WINE_LOCKERS_BY_LOCATION" });
    const late = [
      store.getCurrentUserCurrentLocationWineLockers(),
      store.getLockersByLocation("5001"),
    ];
    goTo("5002");
    await store.getCurrentUserCurrentLocationWineLockers();
    await Promise.all(late);
    expect(model.hasLockerAtCurrentLocation).toBe(false);
    expect(model.wineLockersByLocation).toBeUndefined();
    expect(model.wineLockerLoading).toBe(false);
  });

  it("can be loaded again after a failure", async () => {
    const { model, store, sandbox, phone } = app;
    goTo("5002");
    goTo("5001");
    phone.texts.local.set("LOCKERS_BY_OWNER", "{broken");
    sandbox.faults.add({ effect: "refused", endpoint: "WINE_LOCKER_DETAILS", times: 1 });
    await expect(store.getCurrentUserCurrentLocationWineLockers()).rejects.toThrow();
    expect(dialog()).toBe("Sorry, something went wrong: Unable to fetch Wine Locker Details");
    expect([model.wineLockerLoading, model.wineLockersByOwner]).toEqual([false, undefined]);
    await store.getCurrentUserCurrentLocationWineLockers();
    expect(model.hasLockerAtCurrentLocation).toBe(true);
  });

  it("isn't shown to the next guest who signs in on the phone", async () => {
    const { model, store, sandbox, root } = app;
    const leo = findGuest(sandbox.world, "leo@example.com");
    if (leo) leo.hasWineLocker = true;
    app.mockSignIn("leo@example.com");
    await root.user.doLogin();
    expect(root.user.userProfile?.login).toBe("leo@example.com");
    expect(model.wineLockerDetails).toBeUndefined();
    await store.getCurrentUserCurrentLocationWineLockers();
    expect(model.hasLockerAtCurrentLocation).toBeUndefined();
    expect(calls("WINE_LOCKERS_BY_OWNER")).toBe(2);
  });
});

describe("requests to the restaurant", () => {
  it("wine is requested only once after two presses", async () => {
    const { model, store } = app;
    const { lockerID = 0, visibility } = model.wineLockerDetails ?? {};
    const request = { lockerID, visibility, inRestaurant: 0, count: 3, addStatus: "Pending" };
    const press = () =>
      store.addWineToLocker({ ...request, venueWineID: "7003" }, { name: "Merlot" });
    expect(await Promise.all([press(), press()])).toEqual([
      { status: "success" },
      expect.anything(),
    ]);
    expect(app.own.bottles.filter(({ wine }) => wine === "7003")).toHaveLength(3);
    expect(events()).toEqual(["wineLockerAddedItem"]);
  });

  it("another visibility is requested, and the old one still shows", async () => {
    expect(await app.store.changeLockerVisibility()).toBeTruthy();
    expect(app.own.isPublic).toBe(true);
    expect(app.model.wineLockerDetails?.visibility).toBe("Private");
  });
});

describe("keyholders", () => {
  const fillIn = (email: string, name = "Kim") =>
    runInAction(() => {
      app.model.keyHolderEmail = email;
      app.model.keyHolderFirstName = name;
      app.model.keyHolderLastName = "Lee";
    });
  const shown = () => app.model.wineLockerDetails?.lockerOwners?.map(({ email }) => email);

  it("are invited only once after two presses, and can be removed", async () => {
    const { store, model } = app;
    fillIn("kim@example.com");
    const adding = [store.addKeyholder({ message: "" }), store.addKeyholder({ message: "" })];
    expect(model.updatingKeyHolder).toBe(true);
    await Promise.all(adding);
    expect(model.updatingKeyHolder).toBe(false);
    expect(shown()).toEqual(["ana@example.com", "tomas@example.com", "kim@example.com"]);
    expect(events()).toEqual(["wineLockerAddedKeyholder"]);

    await expect(store.addKeyholder()).rejects.toThrow("This person has a key already.");
    expect(dialog()).toBe("Sorry, something went wrong: This person has a key already.");
    expect(events()).toHaveLength(1);

    await store.removeKeyholder({ userID: app.own.keyHolders[1].userID });
    expect(shown()).toEqual(["ana@example.com", "tomas@example.com"]);
  });

  it("can be replaced, and are invited again if the new one is refused", async () => {
    const { store, own, sandbox } = app;
    fillIn("kim@example.com");
    await store.updateKeyholder({ userID: own.keyHolders[0].userID });
    expect(shown()).toEqual(["ana@example.com", "kim@example.com"]);

    fillIn("max@example.com");
    sandbox.faults.add({ effect: "refused", endpoint: "ADD_KEYHOLDER", times: 1 });
    const { userID } = own.keyHolders[0];
    await expect(store.updateKeyholder({ userID })).rejects.toThrow("Unable to update keyholder");
    expect(shown()).toEqual(["ana@example.com", "kim@example.com"]);

    sandbox.faults.add({ effect: "refused", endpoint: "REMOVE_KEYHOLDER", times: 1 });
    const invitations = calls("ADD_KEYHOLDER");
    await expect(store.updateKeyholder({ userID })).rejects.toThrow("Unable to update keyholder");
    expect(calls("ADD_KEYHOLDER")).toBe(invitations);
  });

  it("aren't invited again if the new one's invitation may have been sent", async () => {
    const { store, own, sandbox } = app;
    fillIn("kim@example.com");
    sandbox.faults.add({ effect: "broken", endpoint: "ADD_KEYHOLDER", times: 1 });
    const replacing = store.updateKeyholder({ userID: own.keyHolders[0].userID });
    await expect(replacing).rejects.toBeInstanceOf(UnknownOutcome);
    expect(dialog()).toMatch("Not Confirmed Yet");
    expect(shown()).toEqual(["ana@example.com", "kim@example.com"]);
  });

  it("don't show after a slow change if the guest has chosen another restaurant", async () => {
    const { store, model, sandbox, lockers, own } = app;
    lockers.push({ ...own, id: 99, name: "Second", restaurant: 5002 });
    app.phone.texts.local.delete("LOCKERS_BY_OWNER");
    fillIn("kim@example.com");
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "ADD_KEYHOLDER" });
    const adding = store.addKeyholder();
    goTo("5002");
    await store.getCurrentUserCurrentLocationWineLockers();
    await adding;
    expect(model.wineLockerDetails?.name).toBe("Second");
  });
});

describe("a gift", () => {
  const choose = (email: string) => {
    const { store, model } = app;
    store.addWineToGift(bottle(cabernet));
    store.addWineToGift(bottle(sauvignon));
    store.updateNoOfBottles(String(bottle(cabernet).lockerWineID), 1);
    model.gifteeEmail = email;
    model.recipientFirstName = "Leo";
    model.recipientLastName = "Park";
  };
  const sent = () => app.gifts.slice(1).map(({ toEmail, bottles }) => [toEmail, bottles.length]);

  it("is sent once and completely, even if the form is cleared meanwhile", async () => {
    const { store, model } = app;
    choose("leo@example.com");
    const sending = [store.createGift(), store.createGift()];
    model.resetGiftAWine();
    await Promise.all(sending);
    expect(sent()).toEqual([
      ["leo@example.com", 2],
      ["leo@example.com", 1],
    ]);
    expect(events()).toEqual(["wineLockerGiftItem"]);
  });

  it("is completed by a second try, and sent completely to another recipient", async () => {
    const { store, model, own } = app;
    const failure = "Your request to send a gift was not completed. Please try again.";
    choose("leo@example.com");
    const missing = own.bottles.filter(({ wine }) => wine === sauvignon);
    own.bottles = own.bottles.filter(({ wine }) => wine !== sauvignon);
    await expect(store.createGift()).rejects.toThrow("There aren't enough bottles.");
    expect(dialog()).toBe(`Sorry, something went wrong: ${failure}`);
    expect(events()).toEqual([]);
    own.bottles.push(...missing);
    await store.createGift();
    expect(sent().map(([, bottles]) => bottles)).toEqual([2, 1]);

    model.gifteeEmail = undefined;
    await expect(store.createGift()).rejects.toThrow();
    expect(sent()).toHaveLength(2);
    model.recipientLockerID = app.lockers[0].id;
    await expect(store.createGift()).rejects.toThrow("There aren't enough bottles.");
  });

  it("is sent once, and isn't reported as failed if the response is lost", async () => {
    const { store, sandbox } = app;
    choose("leo@example.com");
    const fault = { effect: "abandoned", status: 504, delay: 10 } as const;
    sandbox.faults.add({ ...fault, endpoint: "WINE_LOCKERS_CREATE_GIFT" });
    await expect(store.createGift()).rejects.toBeInstanceOf(UnknownOutcome);
    expect(dialog()).toMatch("Not Confirmed Yet");
    await vi.waitFor(() => expect(sent()).toEqual([["leo@example.com", 2]]));
  });

  it("is cleared when another locker has loaded", async () => {
    const { store, model, lockers, own } = app;
    choose("leo@example.com");
    lockers.push({ ...own, id: 99, name: "Second", restaurant: 5002 });
    app.phone.texts.local.delete("LOCKERS_BY_OWNER");
    goTo("5002");
    await store.getCurrentUserCurrentLocationWineLockers();
    expect(model.wineLockerDetails?.name).toBe("Second");
    expect(model.selectedWinesForGift).toEqual({});
  });

  it("is accepted only once after two presses, and a later try shows an error", async () => {
    const { store, gifts } = app;
    const giftID = String(gifts[0].id);
    await Promise.all([store.acceptGift(giftID), store.acceptGift(giftID)]);
    expect(gifts[0].status).toBe("Accepted");
    await expect(store.acceptGift(giftID)).rejects.toThrow("This gift is no longer open.");
    expect(dialog()).toBe("Sorry, something went wrong: This gift is no longer open.");
  });

  it("lists each wine once, with its data from the wine list", async () => {
    await app.root.wineList?.wineListSelectLocation("5001");
    const wines = [cabernet, sauvignon, cabernet].map((genomeWineID) => ({ genomeWineID }));
    expect(app.store.generateWinesArrayInWineGift(wines)).toMatchObject([
      { name: "Stone Gate Cabernet", quantity: 2, bottlePrice: 92 },
      { name: "Clos des Brumes", quantity: 1 },
    ]);
  });
});

describe("the history", () => {
  it("loads only once for each locker, and can be loaded again after a failure", async () => {
    const { store, model, sandbox, own } = app;
    own.bottles[0].addStatus = "Denied";
    sandbox.faults.add({ effect: "refused", endpoint: "WINE_LOCKER_HISTORY", times: 1 });
    await store.getWineLockerHistory();
    expect(dialog()).toBe("Sorry, something went wrong: Unable to get Wine Locker History.");
    await Promise.all([store.getWineLockerHistory(), store.getWineLockerHistory()]);
    await store.getWineLockerHistory();
    expect(calls("WINE_LOCKER_HISTORY")).toBe(2);
    const rows = (history = model.lockerAllHistory) =>
      history?.map(({ venueWineID, quantity }) => [venueWineID, quantity]);
    expect(rows()?.[0]).toEqual([cabernet, 2]);
    expect(rows(model.lockerPurchasedHistory)?.[0]).toEqual([cabernet, 1]);
    expect(rows(model.lockerConsumedHistory)).toEqual([["7016", 1]]);
    expect(model.lockerReceivedGifts).toHaveLength(1);
  });

  it("shows an accepted gift as accepted", async () => {
    const { store, model, gifts } = app;
    await store.getWineLockerHistory();
    await store.acceptGift(String(gifts[0].id));
    refreshLocker(store);
    await vi.waitFor(() => expect(model.lockerReceivedGifts?.[0].status).toBe("Accepted"));
  });
});

it("the introduction shows until the guest has seen it", async () => {
  const { store, root, phone } = app;
  expect(await store.shouldShowWineLockerOnboarding()).toBe(true);
  await store.setWineLockerFirstVisit(false);
  expect(phone.texts.local.get("WINE_LOCKER_FIRST_VISIT")).toBe("N");
  expect(await new WineLocker(root).shouldShowWineLockerOnboarding()).toBe(false);
});
