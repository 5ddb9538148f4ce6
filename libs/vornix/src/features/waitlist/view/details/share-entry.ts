import type { RestaurantAddress } from "vornix/api/types/restaurant-types";
import { t } from "vornix/foundation/texts";
import { share } from "vornix/widgets/layout/share";
import { addressLine, textWithoutWait } from "../../check-in/share-texts";
import type { JoinWaitlist } from "../../join-waitlist";

const lineOf = ({ zipCode, ...address }: RestaurantAddress) =>
  addressLine({ ...address, zipCode: String(zipCode ?? "").slice(0, 5) });

/** Returns the text for sharing the entry. */
export function entryText({ joinWaitlistModel }: JoinWaitlist): string {
  const { restaurantName, address, lowQuote, highQuote } = joinWaitlistModel;
  const line = address ? lineOf(address) : "";
  if (!lowQuote || !highQuote) return textWithoutWait(restaurantName, line);
  // A brand's text may contain parts of the address, or the whole address.
  const place = { ...address, toString: () => line };
  return t(
    "share.waitlist_confirmation.message",
    `Hey, I have successfully joined waitlist in ${restaurantName} \n${line}.\nYour table will be ready in ${lowQuote} - ${highQuote} minutes.\n `,
    [restaurantName, place, lowQuote, highQuote],
  );
}

export function shareEntry(waitlist: JoinWaitlist) {
  const { platformUtil } = waitlist.rootStore;
  const url = `${platformUtil.getBaseDomainURL() ?? ""}${waitlist.restDetURL}`;
  const title = waitlist.joinWaitlistModel.restaurantName;
  void share({ message: `${entryText(waitlist)} \n${url}`, title, type: "general" });
}
