import { ShowGiftCardBottomSheet } from "vornix/features/account/payment/show-gift-card-bottom-sheet";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

/** No other screen opens the gift card's screen yet. */
export function ShowGiftCard({ route }: { route: Route<"ShowGiftCard"> }) {
  const { goBack } = useSubmitLock();
  const card = readParam(route.params, "cardDetails", 0);
  return <ShowGiftCardBottomSheet cardDetails={card} isOpen onClose={goBack} />;
}
