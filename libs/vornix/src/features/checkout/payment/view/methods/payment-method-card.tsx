import type { OnlinePaymentTypes } from "vornix/foundation/payment-flow";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { paymentOptionCardsDetails } from "./payment-options";

interface PaymentMethodCardProps {
  paymentOptionKey: OnlinePaymentTypes;
  isSelected: boolean;
}

/** Icons that are shown larger than the others. */
const wide = ["apple", "google-pay", "paypal"];

/** The icon and the title of a payment method. */
export function PaymentMethodCard({ paymentOptionKey, isSelected }: PaymentMethodCardProps) {
  const { iconName, title } = paymentOptionCardsDetails[paymentOptionKey];
  const size = wide.includes(iconName) ? "90%" : 18;
  return (
    <HStack alignItems="center" minH="60px" px={3} py={2} space={3}>
      <Box
        alignItems="center"
        bg="mobilePaymentMethodIconBg"
        boxSize="36px"
        justifyContent="center"
        radiusValue={6}
        variant="borderRadiusValue"
      >
        <BrandIcon height={size} iconName={iconName} width={size} />
      </Box>
      <Text color="role.text" flex={1} fontSize={16} fontWeight={400} lineHeight={20}>
        {title}
      </Text>
      {isSelected && <BrandIcon height={30} iconName="mobile-payment-tick" width={30} />}
    </HStack>
  );
}
