/*
 * Sets up the card form in four typical states for viewing: a new card in the account, the sheet
 * during a payment, an incomplete form with errors, and a saved card. Each example renders inside
 * a `PaymentStage`, whose `prepare` fills the payment store where needed.
 */
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { PaymentStage } from "../testing/payment-stage";
import { AddEditCreditCard } from "./add-edit-credit-card";
import { AddEditCreditCardActionSheet } from "./add-edit-credit-card-action-sheet";

/**
 * Written as a guest types them, without dashes or a slash.
 */
const typed = {
  firstAndLastName: "Ana Ortega",
  cNumber: "4111111111111111",
  expiry: "1229",
  cvv: "737",
};

export const NewCard = () => (
  <PaymentStage isLoggedIn isScreen>
    <AddEditCreditCard source={CreditCardFlowSource.USER_PROFILE} />
  </PaymentStage>
);

export const InSheet = () => (
  <PaymentStage isScreen>
    <AddEditCreditCardActionSheet isOpen onClose={() => {}} source={CreditCardFlowSource.PAYMENT} />
  </PaymentStage>
);

/** The form of a guest without an account, after a press of its button. */
export const Incomplete = () => (
  <PaymentStage
    isScreen
    prepare={(payment) => {
      // The later `cvv` replaces "737" with "73", which is too short. The flag below makes the
      // errors show without a real press.
      Object.assign(payment.creditCardInfo, { ...typed, cvv: "73" });
      payment.ccFormSubmitted = true;
    }}
  >
    <AddEditCreditCard source={CreditCardFlowSource.PAYMENT} />
  </PaymentStage>
);

export const SavedCard = () => (
  <PaymentStage
    isLoggedIn
    isScreen
    prepare={({ creditCardInfo }) => {
      // Switches the form to its delete and update buttons. The number shown comes from the
      // token's last four digits, not from `cNumber`.
      creditCardInfo.setIsEditingCreditCard();
      Object.assign(creditCardInfo, typed, {
        savedCardPaymentToken: "4111000000001111",
        savedCardType: "visa",
        saveCreditCard: true,
        isDefault: true,
        billingAddress: {
          address1: "120 Lake Avenue",
          city: "Orlando",
          state: "FL",
          country: "US",
        },
      });
    }}
  >
    <AddEditCreditCard cardIndex={0} />
  </PaymentStage>
);
