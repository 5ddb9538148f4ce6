import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { useStore } from "vornix/core/use-store";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { Pressable, type PressableProps } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { showPaymentNotSent, snapshotPayment } from "../../agreed-payment";
import { beginPayment } from "./pay";

interface PaymentButtonProps {
  /** Called before the payment starts, so that the page can scroll to what is missing. */
  handleIsPlaceOrderClicked: () => void;
  hideBottomPadding?: boolean;
  buttonLabel?: string;
}

/** Places the order or pays the check, with the selected payment method. */
export const PaymentButton = observer(function PaymentButton(props: PaymentButtonProps) {
  const { handleIsPlaceOrderClicked, hideBottomPadding, buttonLabel } = props;
  const payment = usePayment();
  const store = useStore();
  const isPaying = useRef(false);
  const [isDisabled, setIsDisabled] = useState(false);

  /** Ignores further presses until the payment has ended. */
  async function pay() {
    const isAsShown = snapshotPayment(payment);
    // Wallets can't wait for this: browsers open their sheets only directly after a press.
    if (payment.activeOtherOptionTab === OnlinePaymentTypes.CREDIT_CARD) {
      await payment.completeAddress();
    }
    if (isPaying.current) return;
    if (!isAsShown()) return showPaymentNotSent(store);
    handleIsPlaceOrderClicked();
    const running = beginPayment(store, payment);
    if (!running) return;
    isPaying.current = true;
    setIsDisabled(true);
    await running;
    isPaying.current = false;
    setIsDisabled(false);
  }
  const type = payment.activeOtherOptionTab;
  return (
    <Pressable
      _pressed={{ opacity: 0.8 }}
      alignItems="center"
      aria-disabled={isDisabled}
      bg="secondary.300"
      flexDirection="row"
      height="60px"
      justifyContent="center"
      mb={hideBottomPadding ? 0 : 8}
      mx={4}
      onPress={() => void pay()}
      opacity={isDisabled ? 0.5 : 1}
      radiusValue={8}
      space={2}
      variant="borderRadiusValue"
      {...looks[type]}
    >
      <ButtonFace label={buttonLabel} type={type} />
    </Pressable>
  );
});

const looks: Partial<Record<OnlinePaymentTypes, PressableProps>> = {
  [OnlinePaymentTypes.APPLE_PAY]: { bg: "black" },
  [OnlinePaymentTypes.GOOGLE_PAY]: { bg: "black" },
  [OnlinePaymentTypes.PAYPAL]: {
    accessibilityLabel: "Pay with PayPal",
    bg: "white",
    borderColor: "#555555",
    borderWidth: 1,
    radiusValue: 4,
  },
};

const walletIcons: Partial<
  Record<OnlinePaymentTypes, { alt: string; iconName: IconName; size: number }>
> = {
  [OnlinePaymentTypes.APPLE_PAY]: { alt: "Apple", iconName: "apple-white", size: 20 },
  [OnlinePaymentTypes.GOOGLE_PAY]: { alt: "Google", iconName: "mobile-google-login", size: 18 },
};

const text = { color: "white", fontSize: 18, fontWeight: 400, lineHeight: 24 } as const;

function ButtonFace({ type, label }: { type: OnlinePaymentTypes; label?: string }) {
  if (type === OnlinePaymentTypes.PAYPAL) {
    return <BrandIcon height={60} iconName="paypal-checkout" width={140} />;
  }
  const wallet = walletIcons[type];
  if (!wallet) {
    return (
      <Text {...text} textTransform="uppercase">
        {label ?? "Place Order"}
      </Text>
    );
  }
  const { alt, iconName, size } = wallet;
  return (
    <>
      <Text {...text} textTransform="uppercase">
        {`${label ?? "Pay"} With`}
      </Text>
      <BrandIcon alt={alt} height={size} iconName={iconName} width={size} />
      <Text {...text} ml={-1}>
        Pay
      </Text>
    </>
  );
}
