import { ShowCreditCardBottomSheet } from "vornix/features/account/payment/show-credit-card-bottom-sheet";
import { readParam } from "../../navigation/route-params";

/** Shows one of the account's saved cards. */
export const ShowCreditCard = ({ route }: { route: { params?: object } }) => (
  <ShowCreditCardBottomSheet cardIndex={Number(readParam(route.params, "cardIndex", 0))} />
);
