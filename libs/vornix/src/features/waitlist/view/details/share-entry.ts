import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";
import { share } from "vornix/widgets/layout/share";
import { addressLine } from "../../check-in/share-texts";
import type { JoinWaitlist } from "../../join-waitlist";

const lineOf = ({ zipCode, ...address }: RestaurantAddress) =>
  addressLine({ ...address, zipCode: String(zipCode ?? "").slice(0, 5) });

/** Tells others where the guest waits, and how long. */
export function shareEntry(waitlist: JoinWaitlist) {
  const { restaurantName, address, lowQuote, highQuote } = waitlist.joinWaitlistModel;
  const line = address ? lineOf(address) : "";
  // A brand's text may name parts of the address, or insert it whole.
  const place = { ...address, toString: () => line };
  const text = t(
    "share.waitlist_confirmation.message",
    `Hey, I have successfully joined waitlist in ${restaurantName} \n${line}.\nYour table will be ready in ${lowQuote} - ${highQuote} minutes.\n `,
    [restaurantName, place, lowQuote, highQuote],
  );
  const { platformUtil } = waitlist.rootStore;
  const url = `${platformUtil.getBaseDomainURL() ?? ""}${waitlist.restDetURL}`;
  void share({ message: `${text} \n${url}`, title: restaurantName, type: "general" });
}
