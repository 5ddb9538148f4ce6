import { createContext } from "react";

/** Whether the guest is at the checkout, whose dialogs say more and lead elsewhere. */
export const AtCheckout = createContext(false);
