import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import type { Checkout } from "vornix/features/checkout/checkout";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { ConfirmButton } from "vornix/features/restaurants/order-settings/view/confirm-button";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { isWallet, wallets } from "../../payment/view/pay/pay-by-wallet";
import type { PayingStore } from "../../payment/view/paying-store";
import { WalletButton } from "./wallet-button";

interface CapacityErrorFooterProps {
  /** Selects the displayed time for the order. */
  takeTime: () => void;
}

/** The buttons of the time sheet if the order's time is fully booked. */
export const CapacityErrorFooter = observer(function CapacityErrorFooter({
  takeTime,
}: CapacityErrorFooterProps) {
  const root = useStore();
  const checkout = useCheckout();
  const payment = usePayment();
  const { isBusy } = root.network;
  const hasSlots = checkout.timeModel.availableSlots.length > 0;
  const wallet = payment.activeOtherOptionTab;
  const [isPaying, payOnce] = useOneAtATime();
  const cancel = (
    <ConfirmButton
      _text={{ color: "secondary.300", textTransform: "uppercase" }}
      bg="transparent"
      borderColor="secondary.300"
      borderWidth={1}
      label="Cancel"
      onPress={() => checkout.cancelCapacityError()}
    />
  );

  if (!isWallet(wallet)) {
    const confirm = () => {
      takeTime();
      inBackground(checkout.resubmitOrderFromCapacityError());
    };
    return (
      <HStack space={3}>
        <Box flex={1}>{cancel}</Box>
        <Box flex={1}>
          <ConfirmButton isBusy={isBusy} isDisabled={isBusy || !hasSlots} onPress={confirm} />
        </Box>
      </HStack>
    );
  }
  const pay = () =>
    payOnce(() => {
      takeTime();
      return wallets[wallet](root, payment, atNewTime(checkout));
    });
  return (
    <VStack space={3}>
      {wallet !== OnlinePaymentTypes.PAYPAL && cancel}
      {hasSlots && <WalletButton isDisabled={isPaying} onPress={pay} wallet={wallet} />}
    </VStack>
  );
});

/** Ignores further presses until the first one's work has ended. */
function useOneAtATime() {
  const isRunning = useRef(false);
  const [isDisabled, setIsDisabled] = useState(false);
  async function run(work: () => Promise<unknown>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsDisabled(true);
    await ignoreFailure(work());
    isRunning.current = false;
    setIsDisabled(false);
  }
  return [isDisabled, run] as const;
}

/** The checkout store for paying by wallet. It first moves the order to the chosen time. */
const atNewTime = (checkout: Checkout): PayingStore => ({
  validateSubmitOrder: () => checkout.validateSubmitOrder(),
  tokenizeCreditCardAndHandleErrors: () => checkout.tokenizeCreditCardAndHandleErrors(),
  onApplePayAuthorized: (approval) => checkout.onApplePayAuthorized(approval, true),
  onGooglePayAuthorized: (approved) => checkout.onGooglePayAuthorized(approved, true),
  async payPalSubmitOrder(approval, data) {
    if (await checkout.setNewPickupTime(true)) await checkout.payPalSubmitOrder(approval, data);
  },
  applePayCancel: () => checkout.applePayCancel(),
  googlePayCancel: (status) => checkout.googlePayCancel(status),
  payPalCancel: (status) => checkout.payPalCancel(status),
  applePayErrored: (status) => checkout.applePayErrored(status),
  googlePayErrored: (status) => checkout.googlePayErrored(status),
  payPalErrored: (status) => checkout.payPalErrored(status),
});
