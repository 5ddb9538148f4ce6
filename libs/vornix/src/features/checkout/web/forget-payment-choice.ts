import type { Root } from "vornix/core/root";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";

/**
 * Resets how the guest pays. Keeps the allowed payment methods and the order's gift cards. Does
 * nothing while the order is being sent, or moved to another time because its own is full: the
 * browser's back button works even then.
 */
export function forgetPaymentChoice(root: Root) {
  const { checkout, orderPayment: payment, refreshInProgress, user } = root;
  if (!payment || refreshInProgress || checkout?.timeModel.isCapacityError) return;
  const { allowedPaymentMethods, _creditCards } = payment;
  payment.allowedPaymentMethods = allowedPaymentMethods;
  payment.activeOtherOptionTab = OnlinePaymentTypes.NONE;
  payment.creditCardInfo.resetCreditCardModel();
  payment._processUserProfile(user.isLoggedIn, user.userProfile);
  const cards = _creditCards.map(({ card }) => card);
  payment.setCreditCards(cards);
  payment.setDefaultCreditCard(cards);
  payment.formSubmitted = false;
  payment.ccFormSubmitted = false;
}
