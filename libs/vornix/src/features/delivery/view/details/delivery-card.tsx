import type { ReactNode } from "react";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface DeliveryCardProps {
  heading: string;
  /** Shown beside the heading. */
  link?: ReactNode;
  children: ReactNode;
}

export const DeliveryCard = ({ heading, link, children }: DeliveryCardProps) => (
  <VStack
    bg="white"
    borderColor="themeSectionSeparator"
    borderWidth={1}
    p={4}
    radiusValue={8}
    space={1}
    variant="borderRadiusValue"
  >
    <HStack alignItems="center" justifyContent="space-between">
      <Text role="heading" variant="deliveryAddressHeadings">
        {heading}
      </Text>
      {link}
    </HStack>
    {children}
  </VStack>
);
