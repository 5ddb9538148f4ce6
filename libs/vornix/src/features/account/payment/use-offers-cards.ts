import { useStore } from "vornix/core/use-store";

/** Whether credit and debit cards can be added to the account. Call it from an observer. */
export const useOffersCards = () =>
  useStore().common.appAttributes?.configs?.enableMyAccountAddCreditCard === "true";
