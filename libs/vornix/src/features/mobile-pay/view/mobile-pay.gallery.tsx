import type { TableCheck } from "vornix/api/types/check-types";
import { PaymentStage } from "vornix/features/checkout/payment/view/testing/payment-stage";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import { MobilePay } from "../mobile-pay";
import { Route } from "../route";
import { ScanOrType } from "./code-entry/scan-or-type";
import { HowMobilePayWorks } from "./how-it-works/how-mobile-pay-works";
import { MobilePayScenarios } from "./mobile-pay-scenarios";

const nothing = () => {};
const moves = { goHome: nothing, explain: nothing, trackOrder: nothing };

const line = (menuItemName: string, value: number, quantity = 1) => ({
  menuItemName,
  quantity,
  unitPrice: { value },
});
const free = { adjustments: { adjustment: [{ amount: { value: 8.99 } }] } };
const paid = (value: number, tip: number, paymentAccount: object, paymentClassification = "") => ({
  amount: { value },
  tipAmount: { value: tip },
  paymentAccount,
  paymentClassification,
});

/** A paid check with a discount. */
const check: TableCheck = {
  paymentCode: "order17",
  restNumber: 1001,
  checkNumber: 1127,
  tableNumber: 21,
  couponCode: "SAVE5",
  couponDiscount: 13.99,
  transactionId: "mp-1",
  mobilePayEnable: { tableMobilePayEnable: true },
  order: {
    createDate: new Date(2026, 4, 1, 19, 30),
    orderItems: {
      orderItem: [
        {
          orderLineItems: {
            orderLineItem: [
              line("Crispy Calamari with a Long Name That Goes On", 11.99),
              { ...line("Tiramisu", 8.99), ...free },
              line("Iced Tea", 3.29, 2),
            ],
          },
        },
      ],
    },
    paymentItems: {
      paymentItem: [
        paid(10, 2, { giftCard: { cardNumber: "0025" } }, "GIFT"),
        paid(4.56, 1, { creditCard: { cardName: "visa", token: { value: "411111111111" } } }),
      ],
    },
    subTotal: { value: 27.56 },
    taxAmount: { value: 0.99 },
    tippableAmount: { value: 0 },
    balance: { value: 0 },
  },
};

interface SceneProps {
  route: Route;
  flow?: PaymentFlow;
  change?: Partial<TableCheck>;
  prepare?: (store: MobilePay) => void;
}

const Scene = ({ route, flow = PaymentFlow.MPAY_OPCIO, change, prepare }: SceneProps) => (
  <PaymentStage
    isScreen
    prepare={(payment, root) => {
      const store = new MobilePay(root);
      root.mobilePay = store;
      payment.flow = flow;
      store.processCheckResponse({ ...check, ...change });
      store.restaurantDetails = {
        address: { address1: "1537 Conroy Road", city: "Orlando", state: "FL", zipCode: "32839" },
        phoneNumber: "4075551001",
        features: { orderTrackingEnabled: true },
        contactDetail: { phoneDetail: [{ type: "Primary", phoneNumber: "4075551001" }] },
      } as never;
      store.emailReceiptModel.emailId = "ana@example.com";
      store.route = route;
      prepare?.(store);
    }}
  >
    <MobilePayScenarios codeEntry={<ScanOrType scanCode={nothing} />} moves={moves} />
  </PaymentStage>
);

export const PaidOrder = () => <Scene route={Route.CONFIRMATION} />;
export const ItemsOfOrder = () => <Scene route={Route.VIEW_CHECK} />;
export const LoadingPayment = () => (
  <Scene flow={PaymentFlow.MPAY_CLQ} route={Route.CHECKOUT_LOADING} />
);
export const LoadingItems = () => <Scene route={Route.DIGITAL_CHECK_LOADING} />;
export const Updated = () => <Scene route={Route.CHECK_UPDATED} />;
export const Failure = () => <Scene route={Route.PAYMENT_FAILURE} />;
export const SeveralRefused = () => (
  <Scene
    change={{
      paymentErrors: [
        { paymentMethod: "GIFT_CARD", paymentLast4: "0025" },
        { paymentMethod: "CREDIT_CARD", paymentLast4: "0402", cardType: "visa" },
      ],
    }}
    route={Route.CHECK}
  />
);
export const Leaving = () => (
  <Scene
    prepare={(store) => {
      store.showExitMobilePayDialogue = true;
    }}
    route={Route.VIEW_CHECK}
  />
);
export const StepsInPictures = () => (
  <PaymentStage
    isScreen
    prepare={(_, root) => {
      root.mobilePay = new MobilePay(root);
      root.mobilePay.checkModel.order = check;
    }}
  >
    <HowMobilePayWorks onClose={nothing} />
  </PaymentStage>
);
