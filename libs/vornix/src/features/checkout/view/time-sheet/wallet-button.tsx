import type { IconName } from "vornix/assets/icon-names";
import { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { wallets } from "../../payment/view/pay/pay-by-wallet";

type Wallet = keyof typeof wallets;

interface WalletButtonProps {
  wallet: Wallet;
  isDisabled: boolean;
  onPress: () => void;
}

interface Look {
  ground: Color;
  line: Color;
  ink: Color;
  iconName: IconName;
  size: number;
  label: string;
  /** Shown after the icon. */
  name?: string;
}

const { APPLE_PAY, GOOGLE_PAY, PAYPAL } = OnlinePaymentTypes;
const black = { ground: "black", line: "black", ink: "white", label: "Pay with" } as const;

const looks: Record<Wallet, Look> = {
  [APPLE_PAY]: { ...black, iconName: "apple-white", name: "Pay", size: 20 },
  [GOOGLE_PAY]: { ...black, iconName: "mobile-google-login", name: " Pay", size: 18 },
  [PAYPAL]: {
    ground: "white",
    line: "#3B82F6",
    ink: "#3B82F6",
    iconName: "paypal",
    label: "Pay With",
    size: 24,
  },
};

/** The button that opens a wallet's sheet, in the wallet's colours. */
export function WalletButton({ wallet, isDisabled, onPress }: WalletButtonProps) {
  const { ground, line, ink, iconName, label, name, size } = looks[wallet];
  const text = { color: ink, fontSize: 18, lineHeight: 24 };
  return (
    <Pressable
      alignItems="center"
      aria-disabled={isDisabled}
      bg={ground}
      borderColor={line}
      borderWidth={1}
      flexDirection="row"
      height="48px"
      justifyContent="center"
      onPress={onPress}
      opacity={isDisabled ? 0.5 : 1}
      radiusValue={6}
      role="button"
      space={1}
      variant="borderRadiusValue"
    >
      <Text {...text}>{label}</Text>
      <BrandIcon height={size} iconName={iconName} width={size} />
      {name && <Text {...text}>{name}</Text>}
    </Pressable>
  );
}
