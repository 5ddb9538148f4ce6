import { useStore } from "vornix/core/use-store";

/** True if credit and debit cards can be added to the account. Call this hook from an observer. */
export const useOffersCards = () =>
  useStore().common.appAttributes?.configs?.enableMyAccountAddCreditCard === "true";
