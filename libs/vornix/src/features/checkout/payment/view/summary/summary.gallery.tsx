import { CheckModel } from "vornix/features/mobile-pay/check/check-model";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import type { Payment } from "../../payment";
import { PaymentStage } from "../testing/payment-stage";
import { ImportantText } from "./important-text";
import { OrderSummary } from "./order-summary";
import { OrderTotal } from "./order-total";

const nothing = () => {};
const Bill = () => (
  <>
    <OrderSummary onApplyCoupon={nothing} onRemoveCoupon={nothing} showCouponWidget />
    <OrderTotal />
  </>
);

const openBag = (
  store: Parameters<NonNullable<Parameters<typeof PaymentStage>[0]["prepare"]>>[1],
) =>
  Object.assign(store.user, {
    sessionDetails: { orderContext: { itemCount: 3, orderTypeValue: ORDER_TYPES.TOGO_PICKUP } },
  });

export const Pickup = () => (
  <PaymentStage prepare={(_, store) => openBag(store)}>
    <Bill />
    <ImportantText />
  </PaymentStage>
);

/** A delivery that a coupon makes free. */
export const Delivery = () => (
  <PaymentStage
    prepare={(payment, store) => {
      openBag(store);
      payment.couponModel.appliedCouponCode = "FREEDELIVERY";
      payment.couponModel.couponDiscount = -5;
      Object.assign(store, {
        checkout: {
          cartOrder: { priceInfo: { fixedFee: 5.99, variableFee: 3.5 } },
          orderInstructionModel: { isToGoDeliveryOrder: true },
        },
      });
    }}
  >
    <Bill />
  </PaymentStage>
);

const paid = (value: number, paymentAccount = {}, paymentClassification = "") => ({
  amount: { value },
  tipAmount: { value: 0 },
  paymentAccount,
  paymentClassification,
});

const split = (payment: Payment) => {
  payment.flow = PaymentFlow.MPAY_CLQ;
  payment.orderPriceInfo = { rawSubTotal: 95, tax: 5, amountAlreadyPaid: 60 };
  payment.gratuityModel.selectedTipPercentage = 0;
  const checkModel = new CheckModel();
  const paymentItem = [
    paid(20),
    paid(25, { giftCard: { cardNumber: "0025" } }),
    paid(10, { creditCard: { cardName: "visa", token: { value: "41111111" } } }),
    paid(5, {}, "PAYPAL"),
  ];
  checkModel.order = { order: { paymentItems: { paymentItem } } } as never;
  return { checkModel };
};

export const TableCheck = () => (
  <PaymentStage prepare={(payment, store) => Object.assign(store, { mobilePay: split(payment) })}>
    <Bill />
  </PaymentStage>
);
