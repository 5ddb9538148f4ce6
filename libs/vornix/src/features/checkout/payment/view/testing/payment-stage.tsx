import { runInAction } from "mobx";
import type { ReactNode } from "react";
import type { Root } from "vornix/core/root";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { initi18n } from "vornix/foundation/texts";
import { brand, Stage } from "../../../../../../../../gallery/stage";
import appConfigData from "../../../../../../../../sandbox/domains/texts.json";
import { Payment } from "../../payment";

void initi18n({ appConfigData });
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

/** The gallery's stage with a payment store that is set up for the checkout. */
export const PaymentStage = ({ prepare, isLoggedIn = false, ...stage }: PaymentStageProps) => (
  <Stage
    {...stage}
    prepare={(store) =>
      runInAction(() => {
        const payment = new Payment(store);
        store.orderPayment = payment;
        store.common._appAttributes = attributes as never;
        payment._processAppAttributes(attributes as never);
        payment.flow = PaymentFlow.CHECKOUT;
        payment.allowedPaymentMethods = "BOTH";
        payment.orderPriceInfo = { rawSubTotal: 57.46, tax: 4.23 } as never;
        payment.tippableAmount = 57.46;
        Object.assign(payment.gratuityModel, {
          minTipPercentage: 0,
          maxTipPercentage: 25,
          tipLabelStep: 5,
          selectedTipPercentage: 15,
        });
        if (isLoggedIn) Object.defineProperty(store.user, "isLoggedIn", { value: true });
        prepare?.(payment, store);
      })
    }
  />
);

const billingAddress = { firstName: "Ana", lastName: "Ortega" };
const savedCard = (creditCardType: string, digits: string, more = {}) => ({
  creditCardType,
  paymentCardToken: `token${digits}`,
  nameOnCard: "Ana Ortega",
  expirationMonth: "12",
  expirationYear: "29",
  billingAddress,
  ...more,
});

export const galleryCards = [
  savedCard("visa", "1111", { isDefault: true }),
  savedCard("AMEX", "0005"),
  savedCard("mastercard", "4444", { expirationYear: "21" }),
  savedCard("discover", "1117"),
  savedCard("jcb", "0000"),
  savedCard("diners-club", "5904"),
] as never[];

export const galleryGiftCards = [
  { giftCardNumber: "6006491000000025", giftCardBalance: 25 },
  { giftCardNumber: "6006491000000100", giftCardBalance: 100 },
  { giftCardNumber: "6006491000000000", giftCardBalance: 0 },
] as never[];
