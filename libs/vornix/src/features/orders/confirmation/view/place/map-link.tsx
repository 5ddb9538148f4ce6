import type { ReactNode } from "react";
import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import { useStore } from "vornix/core/use-store";
import { directionsProps } from "vornix/features/waitlist/view/directions";
import { Pressable } from "vornix/ui/elements/pressable";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

interface MapLinkProps {
  name?: string;
  address?: RestaurantAddress;
  /** The lines of the address. */
  children: ReactNode;
}

/** A restaurant's address. On the site it is a link to a map. */
export function MapLink({ name = "", address, children }: MapLinkProps) {
  const { platformUtil } = useStore();
  if (useIsPhoneApp()) return children;
  return (
    <Pressable alignSelf="flex-start" {...directionsProps(platformUtil, name, address)}>
      {children}
    </Pressable>
  );
}
