import { ShowCreditCardBottomSheet } from "vornix/features/account/payment/show-credit-card-bottom-sheet";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

export const ShowCreditCard = ({ route }: { route: Route<"ShowCreditCard"> }) => (
  <ShowCreditCardBottomSheet cardIndex={Number(readParam(route.params, "cardIndex", 0))} />
);
