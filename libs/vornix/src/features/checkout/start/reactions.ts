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

/** What follows by itself while the checkout is open. */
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
          takeNameOfCard(store, firstName, lastName),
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
      // A new address counts as a change also when its suite is the same.
      () => ({
        address: locationModel.deliveryAddress,
        suite: locationModel.deliveryAddress?.address2,
      }),
      ({ suite = "" }) => keepSuite(store, suite),
    ),
  ];
}

/** Guests without an account needn't type their name twice. */
function takeNameOfCard({ rootStore, contactInfoModel }: Checkout, first: string, last: string) {
  if (rootStore.user.isLoggedIn) return;
  if (!contactInfoModel.fName && first) contactInfoModel.fName = first;
  if (!contactInfoModel.lName && last) contactInfoModel.lName = last;
}

/** The partner's offer was for the address before, also one that is still on its way. */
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
