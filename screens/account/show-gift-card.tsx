import type { ShownGiftCard } from "vornix/features/account/payment/gift-card-large";
import { ShowGiftCardBottomSheet } from "vornix/features/account/payment/show-gift-card-bottom-sheet";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { readParam } from "../../navigation/route-params";

/** Shows the gift card in the route's parameters. No other screen opens it. */
export function ShowGiftCard({ route }: { route: { params?: object } }) {
  const { goBack } = useSubmitLock();
  const card = readParam(route.params, "cardDetails", 0) as ShownGiftCard | undefined;
  return <ShowGiftCardBottomSheet cardDetails={card} isOpen onClose={goBack} />;
}
