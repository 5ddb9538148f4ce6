import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { CardFormScreen } from "vornix/features/account/payment/card-form-screen";
import { useOwnCardForm } from "vornix/features/account/payment/use-account-payment";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { AddEditCreditCard } from "vornix/features/checkout/payment/view/card-form/add-edit-credit-card";
import { CreditCardFlowSource } from "vornix/foundation/card-form";
import { OnlinePaymentTypes, PaymentMethods } from "vornix/foundation/payment-flow";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

const { USER_PROFILE, PAYMENT } = CreditCardFlowSource;

/** The form for a new card, for the account or for a payment. */
export const AddCard = observer(function AddCard({ route }: { route: Route<"AddCard"> }) {
  const payment = usePayment();
  const form = useOwnCardForm();
  const source = readParam(route.params, "source", 0);
  useEffect(
    () => () => {
      if (source === USER_PROFILE) form.resetCreditCardModel();
      if (source !== PAYMENT || form.isCreditCardFormDetailsEmpty) return;
      runInAction(() => {
        payment.activePaymentTab = PaymentMethods.ONLINE;
        payment.activeOtherOptionTab = OnlinePaymentTypes.CREDIT_CARD;
      });
    },
    [form, payment, source],
  );
  return (
    <CardFormScreen
      title={source === USER_PROFILE ? "Add New Credit/Debit Card" : "Credit/Debit Card"}
    >
      <AddEditCreditCard source={source} />
    </CardFormScreen>
  );
});
