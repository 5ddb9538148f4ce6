import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text, type TextProps } from "vornix/ui/elements/text";

interface PaymentTileProps {
  title: ReactNode;
  amount: string;
  /** Shown before the title. */
  icon?: ReactNode;
  /** Shown after the title. */
  children?: ReactNode;
  /** Strikes the amount out, for example if the delivery is free. */
  isStruckOut?: boolean;
  titleProps?: TextProps;
  amountProps?: TextProps;
}

/** A line of the bill: a title and an amount. */
export function PaymentTile(props: PaymentTileProps) {
  const { title, amount, icon, children, isStruckOut, titleProps, amountProps } = props;
  return (
    <HStack alignItems="center" justifyContent="space-between" minH="28px" space={3}>
      <HStack alignItems="center" flexShrink={1} space={2}>
        {icon}
        <Text color="role.body" flexShrink={1} fontSize={15} lineHeight={20} {...titleProps}>
          {title}
        </Text>
        {children}
      </HStack>
      <Box justifyContent="center">
        <Text color="role.text" fontSize={15} lineHeight={20} {...amountProps}>
          {amount}
        </Text>
        {isStruckOut && (
          <Box
            bg="freeDeliveryStrikeColor"
            height="1px"
            left="-10%"
            position="absolute"
            right="-10%"
          />
        )}
      </Box>
    </HStack>
  );
}
