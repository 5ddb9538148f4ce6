import { reaction, runInAction } from "mobx";
import { OnlinePaymentTypes, PaymentMethods } from "vornix/foundation/payment-flow";
import type { Checkout } from "../checkout";
import {
  markFirstStep,
  syncAppAttributes,
  syncPickupMethod,
  syncProfile,
  syncSession,
} from "./sync-models";

/** The reactions that keep the checkout's models up to date. */
export function checkoutReactions(store: Checkout) {
  const { rootStore, contactInfoModel, locationModel, orderInstructionModel, pickupInfoModel } =
    store;
  const { common, user } = rootStore;
  return [
    reaction(
      () => common.appAttributes,
      (attributes) => syncAppAttributes(store, attributes),
    ),
    reaction(
      () => user.sessionDetails,
      (session) => syncSession(store, session),
    ),
    reaction(
      () => store.cartOrder,
      (order) => {
        if (order?.restaurantNum) void store.fetchTimes();
      },
    ),
    reaction(
      () => store.payment.isSmartPaySelected,
      (isSelected) => {
        contactInfoModel.isSmartPaySelected = isSelected;
      },
    ),
    reaction(
      () => [user.isLoggedIn, user.userProfile],
      () => syncProfile(store, user.isLoggedIn, user.userProfile),
    ),
    reaction(
      () => store.pickupMethodModel.pickupMethod,
      (method) => syncPickupMethod(store, method),
    ),
    reaction(
      () => orderInstructionModel.isValid && pickupInfoModel.isValid,
      () => markFirstStep(store),
    ),
    reaction(
      () => store.payment.creditCardInfo,
      (card) =>
        card.registerOnCCNameChangeHandler((firstName, lastName) =>
          copyNameFromCard(store, firstName, lastName),
        ),
      { fireImmediately: true },
    ),
    reaction(
      () =>
        store.payment.activePaymentTab === PaymentMethods.ONLINE &&
        store.payment.activeOtherOptionTab === OnlinePaymentTypes.APPLE_PAY,
      (isSelected) => {
        contactInfoModel.isApplePaySelected = isSelected;
      },
    ),
    reaction(
      // Include the address: a new one counts as a change even if its suite is the same.
      () => ({
        address: locationModel.deliveryAddress,
        suite: locationModel.deliveryAddress?.address2,
      }),
      ({ suite = "" }) => keepSuite(store, suite),
    ),
  ];
}

/**
 * Copies the name on the card to the contact form's empty fields, unless the guest is signed in.
 */
function copyNameFromCard({ rootStore, contactInfoModel }: Checkout, first: string, last: string) {
  if (rootStore.user.isLoggedIn) return;
  if (!contactInfoModel.fName && first) contactInfoModel.fName = first;
  if (!contactInfoModel.lName && last) contactInfoModel.lName = last;
}

/** Stores the suite, and invalidates the quote of a to-go delivery. */
function keepSuite(store: Checkout, suite: string) {
  const { formState, locationModel, rootStore } = store;
  runInAction(() => {
    if (store.isToGoDelivery) {
      store.quotes.start();
      formState._isQuoteValid = false;
      formState._isQuoteUpdated = false;
    }
    locationModel.deliveryAddressTwo = suite;
    rootStore.user.userProfileModel.setSuiteSynced("true");
  });
}
