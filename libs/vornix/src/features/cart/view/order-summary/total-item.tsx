import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface TotalItemProps {
  name: string;
  /** The formatted amount. */
  amount: string;
  iconName?: IconName;
  /** Shown after the name. */
  children?: ReactNode;
  /** Strikes out an amount that the guest doesn't have to pay. */
  isStruckOut?: boolean;
  fromOrderHistory?: boolean;
}

/** A line in the list of an order's prices or payments. */
export function TotalItem(props: TotalItemProps) {
  const { name, amount, iconName, children, isStruckOut, fromOrderHistory } = props;
  const isApp = useIsPhoneApp();
  const look = {
    color: "mobileOrderSummaryOrderTotalDetailsItem",
    fontWeight: 300,
    fromOrderHistory,
    variant: "confirmationOrderTotalItem",
  } as const;
  const digits = name.replace(/[^\d.]/g, "");
  return (
    <HStack alignItems="center" justifyContent="space-between" py={1} space={3}>
      <HStack alignItems="center" flexShrink={1} space={2}>
        {iconName && <BrandIcon height={20} iconName={iconName} width={30} />}
        {isApp ? (
          <Text {...look} flexShrink={1}>
            {name.replace(/[\d.]/g, "")}
            <Text fontWeight={500}>{`${digits} `}</Text>
          </Text>
        ) : (
          <Text {...look} flexShrink={1}>
            {name}
          </Text>
        )}
        {children}
      </HStack>
      <Box justifyContent="center">
        <Text {...look}>{amount}</Text>
        {isStruckOut && (
          <Box
            bg="freeDeliveryStrikeColor"
            height="1px"
            left="-3px"
            position="absolute"
            right="-3px"
          />
        )}
      </Box>
    </HStack>
  );
}
