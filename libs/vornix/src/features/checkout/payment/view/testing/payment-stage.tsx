import { configure, runInAction } from "mobx";
import type { ReactNode } from "react";
import type { Root } from "vornix/core/root";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { initi18n } from "vornix/foundation/texts";
import { brand, Stage } from "../../../../../../../../gallery/stage";
import appConfigData from "../../../../../../../../sandbox/domains/texts.json";
import { Payment } from "../../payment";

void initi18n({ appConfigData });
configure({ enforceActions: "never" });

interface PaymentStageProps {
  children: ReactNode;
  isScreen?: boolean;
  isLoggedIn?: boolean;
  prepare?: (payment: Payment, store: Root) => void;
}

const attributes = {
  currentConceptCode: brand,
  concept: { conceptCode: brand },
  isDisplayGCPaymentOption: true,
  SavedGiftCardMaxLimit: 5,
  configs: {
    display_profile_gift_cards: "true",
    enableMyAccountAddCreditCard: "true",
    paymentCVV_enabled: "true",
  },
};

/** The gallery's stage with a payment's store, as the checkout uses it. */
export const PaymentStage = ({ prepare, isLoggedIn = false, ...stage }: PaymentStageProps) => (
  <Stage
    {...stage}
    prepare={(store) =>
      runInAction(() => {
        const payment = new Payment(store);
        store.payment = payment;
        store.common._appAttributes = attributes as never;
        payment._processAppAttributes(attributes as never);
        payment.flow = PaymentFlow.CHECKOUT;
        payment.allowedPaymentMethods = "BOTH";
        payment.orderPriceInfo = { rawSubTotal: 57.46, tax: 4.23 } as never;
        payment.tippableAmount = 57.46;
        if (isLoggedIn) Object.defineProperty(store.user, "isLoggedIn", { value: true });
        prepare?.(payment, store);
      })
    }
  />
);
