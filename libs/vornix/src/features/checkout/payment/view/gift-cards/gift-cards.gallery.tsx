import { Box } from "vornix/ui/elements/box";
import type { Payment } from "../../payment";
import { PaymentStage } from "../testing/payment-stage";
import { AddGiftCardActionSheet } from "./add-gift-card-action-sheet";

const Sheet = ({ prepare }: { prepare?: (payment: Payment) => void }) => (
  <PaymentStage isLoggedIn isScreen prepare={prepare}>
    <Box flex={1} />
    <AddGiftCardActionSheet fromCheckout isOpen onClose={() => {}} />
  </PaymentStage>
);

export const Add = () => <Sheet />;

export const WithPin = () => (
  <Sheet
    prepare={({ appAttributes }) =>
      Object.assign(appAttributes ?? {}, { paymentFlagInfo: { gcCheckBalanceWithPINEnable: true } })
    }
  />
);
