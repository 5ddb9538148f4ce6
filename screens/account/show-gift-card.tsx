import type { ShownGiftCard } from "vornix/features/account/payment/gift-card-large";
import { ShowGiftCardBottomSheet } from "vornix/features/account/payment/show-gift-card-bottom-sheet";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { readParam } from "../../navigation/route-params";

/** No other screen opens the gift card's screen yet. */
export function ShowGiftCard({ route }: { route: { params?: object } }) {
  const { goBack } = useSubmitLock();
  const card = readParam(route.params, "cardDetails", 0) as ShownGiftCard | undefined;
  return <ShowGiftCardBottomSheet cardDetails={card} isOpen onClose={goBack} />;
}
