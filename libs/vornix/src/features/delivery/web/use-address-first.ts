import { useEffect, useState } from "react";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { useDelivery } from "../view/use-delivery";

/**
 * The later pages of a delivery need what the first one asks for, so an address that is opened alone
 * leads there. Answers whether the page can be shown.
 */
export function useAddressFirst(isKnown: boolean): boolean {
  const { isTogo } = useDelivery();
  const { replace } = useRouter();
  // What the page needs may go while the guest is leaving it.
  const [wasKnown] = useState(isKnown);
  useEffect(() => {
    if (!wasKnown) replace(`/delivery/${isTogo ? "togo" : "catering"}-delivery-address`);
  }, [isTogo, replace, wasKnown]);
  return wasKnown;
}
