import { useEffect, useState } from "react";
import { useOptionalStore } from "vornix/core/use-store";
import { isValidThirdPartyLink } from "vornix/foundation/links";
import { t } from "vornix/foundation/texts";
import { useRouter } from "vornix/widgets/hooks/use-router";

interface WaitlistOffer {
  /** Empty if the header shouldn't have the link. */
  label: string;
  desktop: string;
  mobile: string;
}

/** Returns the header's link to the waitlist. Use it in `observer` components. */
export function useWaitlistOffer(): WaitlistOffer {
  const { joinWaitlist, menuList, restaurant } = useOptionalStore() ?? {};
  const [storedId, setStoredId] = useState<string | null>();
  const page = useRouter();
  // biome-ignore lint/correctness/useExhaustiveDependencies: guests join and leave on other pages
  useEffect(() => void menuList?.getWaitlistId().then(setStoredId), [menuList, page]);

  const label = restaurant?.isLocationWaitListEnabledForMenuHeader
    ? t("label.header.waitlist.cta", "WAITLIST")
    : "";
  const { actionButtonLinks, features } = restaurant?.currentRestaurant ?? {};
  const outside = features?.franchiseLocation && actionButtonLinks?.thirdPartyWLLink;
  if (outside && isValidThirdPartyLink(outside))
    return { label, desktop: outside, mobile: outside };

  const id = menuList?.orderSettingsModel.currentRestaurant?.atgRestaurantId ?? "";
  if (joinWaitlist?.joinWaitlistModel.waitListId || storedId) {
    const link = t("link.waitlistjoined.confirmation", "/wait-list/confirmation", [id]);
    return { label, desktop: link, mobile: link };
  }
  return {
    label,
    desktop: t("link.joinwaitlist.desktop", "/home?waitlist=true"),
    mobile: t(
      "link.joinwaitlist.mobile",
      `/locations/webahead/m-join-wait-list?restID=${encodeURIComponent(id)}`,
      [id],
    ),
  };
}
