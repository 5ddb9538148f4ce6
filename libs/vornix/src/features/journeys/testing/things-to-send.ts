import ApiServices from "vornix/api/api-services";
import type { EndpointKey } from "vornix/api/endpoints";
import { settled } from "vornix/core/testing/bad-network";
import type { openTestApp } from "vornix/core/testing/test-app";
import type { Payment } from "vornix/features/checkout/payment/payment";
import { card } from "vornix/features/checkout/payment/testing/open-payment";
import type { GCCheckout } from "vornix/features/checkout/web/gift-cards/gc-checkout";
import type { ContactUs } from "vornix/features/help/web/contact-us";
import type { MenuList } from "vornix/features/ordering/menu-list";
import type { Curbside } from "vornix/features/orders/curbside/curbside";
import { placeOrder } from "vornix/features/orders/testing/placed-order";
import type { PrivateDining } from "vornix/features/private-dining/web/private-dining";
import type { Reservation } from "vornix/features/reservations/reservation";
import type { WaitListVisibility } from "vornix/features/waitlist/check-in/wait-list-visibility";
import type { JoinWaitlist } from "vornix/features/waitlist/join-waitlist";
import type { WineLocker } from "vornix/features/wine/locker/wine-locker";
import { handle } from "vornix/foundation/handle";
import { dishId } from "../../../../../../sandbox/world/menu/catalogue";

/*
 * Things that guests send, such as a reservation or a message. Each entry prepares one, and returns
 * a record whose `press` sends it.
 */

type App = ReturnType<typeof openTestApp>;

interface Thing {
  sends: [EndpointKey, method: string];
  /** Returns true if the app reports success. */
  press(): Promise<boolean>;
  /**
   * Returns how often the request has succeeded, as the app shows it afterwards. Needed if a request
   * may still succeed after a reported failure.
   */
  look?(): Promise<number>;
}

const ana = {
  firstName: "Ana",
  lastName: "Ortega",
  email: "ana@example.com",
  phoneNumber: "4075550142",
};
const restaurant = 1001;
const restaurantWithTables = 1002;
const restaurantWithLocker = 5001;

const succeeds = async (work: Promise<unknown>) => !(await handle(work))[0];

type Things = Record<string, (app: App) => Promise<Thing>>;

export const thingsToSend: Things = {
  "a dish": async ({ root }) => {
    const store = root.menuList as MenuList;
    await store.clearCart();
    await store.selectRestaurant(String(restaurant));
    await settled();
    store.orderSettingsModel.setLocationTimeConfirmData(true);
    const { cartModel } = store;
    return {
      sends: ["CART", "POST"],
      async press() {
        cartModel.setItemAddedToCartMessageVisibility(false);
        await store.addRecommendedItemToCart(dishId("onion-rings"), true);
        return cartModel.isItemAddedToCartMessageVisible;
      },
      async look() {
        await store._loadCart();
        return cartModel.cartItems.length;
      },
    };
  },
  "gift cards": async ({ root }) => {
    const productId = dishId("chocolate-cake");
    const cake = { productId, skuId: [`${productId}/regular`], selectedIds: [], quantity: 1 };
    const token = await root.user.getTokenSilentIfLoggedIn();
    await ApiServices.Cart.addItem(token, { ...cake, restaurantNum: restaurant });
    await root.user.updateSession();
    await root.initComponent("GCCheckout", true, false);
    const store = root.gcCheckout as GCCheckout;
    const payment = root.payment as Payment;
    payment.activeOtherOptionTab = "cc";
    Object.assign(payment.creditCardInfo, card("4000003000001111"));
    return {
      sends: ["GC_SUBMIT_ORDER", "POST"],
      press: async () => (await store.submitOrder()).status === "SUCCESS",
    };
  },
  "a table": async ({ root, phone }) => {
    await chooseTable(root.reservation as Reservation);
    return { sends: ["RESERVATIONS", "POST"], press: () => reserve(root, phone) };
  },
  "another size of a table": async ({ root, phone }) => {
    const store = root.reservation as Reservation;
    await chooseTable(store);
    await reserve(root, phone);
    await store.handleEditReservationLink({
      confirmationNumber: store.reservationModel.confirmationNumber ?? "",
    });
    store.reservationModel.noOfGuests = "3";
    await store.getRestaurantAvailableSlots(false);
    return { sends: ["RESERVATIONS", "PUT"], press: () => reserve(root, phone) };
  },
  "the end of a table": async ({ root, phone }) => {
    const store = root.reservation as Reservation;
    await chooseTable(store);
    await reserve(root, phone);
    return { sends: ["RESERVATIONS", "DELETE"], press: () => store.cancelReservation(false, true) };
  },
  "a place in line": async ({ root }) => {
    const store = await openLine(root);
    return { sends: ["WAITLIST", "POST"], press: () => succeeds(store.createWaitlist()) };
  },
  "more guests in line": async ({ root }) => {
    const store = await openLine(root);
    await store.createWaitlist();
    const { joinWaitlistModel: model } = store;
    return {
      sends: ["WAITLIST", "PUT"],
      async press() {
        await store.editPartySize(5);
        return model.isEditWLConfirmation;
      },
    };
  },
  "the end of a place in line": async ({ root }) => {
    const store = await openLine(root);
    await store.createWaitlist();
    return {
      sends: ["GET_WAITLIST", "DELETE"],
      async press() {
        await store.deleteWaitlist();
        return !store.joinWaitlistModel.waitListId;
      },
    };
  },
  "a check-in by the link": async (app) => {
    const store = await openVisit(app);
    return {
      sends: ["CHECK_IN_VISIT", "POST"],
      async press() {
        await store._doCheckin();
        return store.hasStatus("Arrived");
      },
    };
  },
  "the end of a visit": async (app) => {
    const store = await openVisit(app);
    return { sends: ["CANCEL_VISIT", "POST"], press: () => store.leaveTheLine() };
  },
  "a check-in at the car": async (app) => {
    const { token } = await placeOrder(app);
    const store = app.root.curbside as Curbside;
    await store.openPage(token);
    store.curbsideModel.parkingSpotValue = 4;
    return {
      sends: ["CURBSIDE_CHECK_IN_API", "PUT"],
      async press() {
        await store.checkin();
        return store.curbsideModel.orderStatus === "JUST_CHECKED_IN";
      },
    };
  },
  "a message": async ({ root }) => {
    await root.initComponent("ContactUs");
    const store = root.contactUs as ContactUs;
    store.showConfirmationPage = false;
    const location = { restaurantNumber: restaurant, corporationNumber: 7 };
    const feedback = { feedbackType: "Dine In Visit", comment: "Lovely", location };
    Object.assign(store.contactUsModel, ana, feedback);
    return {
      sends: ["CONTACT_US", "POST"],
      async press() {
        await store.submitContactUsForm();
        return store.showConfirmationPage;
      },
    };
  },
  "a private dinner": async ({ root }) => {
    await root.initComponent("PrivateDining", true, false);
    const store = root.privateDining as PrivateDining;
    const { privateDiningModel: model } = store;
    await store.selectLocation(restaurantWithTables);
    await settled();
    model.setNoOfGuests("35");
    model.setSelectedPurpose("Birthday");
    return {
      sends: ["PRIVATE_DINING", "POST"],
      async press() {
        await store.createPrivateDining();
        return Boolean(model.showConfirmationPage);
      },
    };
  },
};

export const thingsForLocker: Things = {
  "wine for the locker": async ({ root }) => {
    const store = await openLocker(root);
    const { lockerID, visibility } = store.ownLocker;
    const wish = { lockerID, visibility, inRestaurant: 0, count: 1, addStatus: "Pending" };
    const merlot = { ...wish, venueWineID: "7003" };
    return {
      sends: ["ADD_WINE_TO_LOCKER", "POST"],
      press: () => succeeds(store.addWineToLocker(merlot, { name: "Merlot" })),
    };
  },
  "a key to the locker": async ({ root }) => {
    const store = await openLocker(root);
    nameKeyholder(store);
    const { length } = await keyholdersOf(store);
    return {
      sends: ["ADD_KEYHOLDER", "PUT"],
      press: () => succeeds(store.addKeyholder()),
      look: async () => (await keyholdersOf(store)).length - length,
    };
  },
  "the end of a key": async ({ root }) => {
    const store = await openLocker(root);
    nameKeyholder(store);
    await store.addKeyholder();
    const { length, [length - 1]: last } = await keyholdersOf(store);
    return {
      sends: ["REMOVE_KEYHOLDER", "PUT"],
      press: () => succeeds(store.removeKeyholder({ userID: last.userID })),
      look: async () => length - (await keyholdersOf(store)).length,
    };
  },
  "the locker's visibility": async ({ root }) => {
    const store = await openLocker(root);
    return {
      sends: ["WINE_LOCKER_CHANGE_VISIBILITY", "PUT"],
      press: () => succeeds(store.changeLockerVisibility()),
    };
  },
  "a gift of wine": async ({ root }) => {
    const store = await openLocker(root);
    const { wineLockerModel: model } = store;
    model.resetGiftAWine();
    const [bottle] = model.wineLockerDetails?.lockerWines ?? [];
    store.addWineToGift(bottle);
    const leo = { recipientFirstName: "Leo", recipientLastName: "Park" };
    Object.assign(model, leo, { gifteeEmail: "leo@example.com" });
    return {
      sends: ["WINE_LOCKERS_CREATE_GIFT", "POST"],
      press: () => succeeds(store.createGift()),
    };
  },
};

async function chooseTable(store: Reservation) {
  const { reservationModel: model } = store;
  store.isEditReservation = false;
  model.reset();
  store.validateDefaultValues();
  await store.getAllReservationRestaurants(restaurantWithTables);
  await settled();
  await store.handleDateChange(new Date(Date.now() + 86_400_000));
  Object.assign(model, ana);
}

async function reserve(root: App["root"], phone: App["phone"]) {
  const before = phone.openedRoutes.length;
  await (root.reservation as Reservation).handleReservation();
  return phone.openedRoutes.length > before;
}

async function openLine({ joinWaitlist, user }: App["root"]) {
  const store = joinWaitlist as JoinWaitlist;
  await store.resetAndClearLocalStorageWLValues();
  const order = { validateCartItems: false, orderType: 0, restaurantNum: restaurant };
  await ApiServices.Restaurant.updateLocation(order);
  await user.updateSession();
  await store.getJoinWaitListData();
  Object.assign(store.joinWaitlistModel, ana);
  return store;
}

async function openVisit({ root, sandbox }: App) {
  await (await openLine(root)).createWaitlist();
  await root.initComponent("WaitListVisibility", true, false);
  const store = root.waitListVisibility as WaitListVisibility;
  const token = [...sandbox.world.parties.values()].at(-1)?.token ?? "";
  await store.getWaitlistDataByVisitToken(token);
  return store;
}

async function openLocker({ menuList, wineLocker }: App["root"]) {
  const store = wineLocker as WineLocker;
  if (String(store.currentRestaurant?.restaurantNumber) !== String(restaurantWithLocker)) {
    await menuList?.selectRestaurant(String(restaurantWithLocker));
    await settled();
  }
  await store.getCurrentUserCurrentLocationWineLockers();
  return store;
}

async function keyholdersOf(store: WineLocker) {
  await store.getWineLockerDetails(store.ownLocker.lockerID);
  return store.ownLocker.lockerOwners ?? [];
}

let keyholders = 0;
function nameKeyholder({ wineLockerModel: model }: WineLocker) {
  keyholders += 1;
  model.keyHolderEmail = `kim${keyholders}@example.com`;
  model.keyHolderFirstName = "Kim";
  model.keyHolderLastName = "Lee";
}
