import { ShowCreditCardBottomSheet } from "vornix/features/account/payment/show-credit-card-bottom-sheet";
import { readParam } from "../../navigation/route-params";

export const ShowCreditCard = ({ route }: { route: { params?: object } }) => (
  <ShowCreditCardBottomSheet cardIndex={Number(readParam(route.params, "cardIndex", 0))} />
);
