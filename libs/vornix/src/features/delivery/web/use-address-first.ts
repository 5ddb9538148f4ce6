import { useEffect, useState } from "react";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { useDelivery } from "../view/use-delivery";

/**
 * Redirects to the delivery's first page if a later one is opened without its data. Returns whether
 * the page can render.
 */
export function useAddressFirst(isKnown: boolean): boolean {
  const { isTogo } = useDelivery();
  const { replace } = useRouter();
  // Keeps the first value, because leaving the page can clear its data.
  const [wasKnown] = useState(isKnown);
  useEffect(() => {
    if (!wasKnown) replace(`/delivery/${isTogo ? "togo" : "catering"}-delivery-address`);
  }, [isTogo, replace, wasKnown]);
  return wasKnown;
}
