import type { ReactNode } from "react";
import { HStack } from "vornix/ui/elements/stack";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const icons = { date: "cart-scheduled-calendar", time: "cart-scheduled-clock-outline" } as const;

interface TimeFieldProps {
  for: keyof typeof icons;
  children: ReactNode;
}

/** The frame around a field for a day or a time, with an icon. */
export const TimeField = ({ for: kind, children }: TimeFieldProps) => (
  <HStack space={3} variant="scheduledOrderForm">
    <BrandIcon
      height={20}
      iconName={icons[kind]}
      variant={`cart_overlay_pickup_${kind}_brand_icon`}
      width={20}
    />
    {children}
  </HStack>
);
