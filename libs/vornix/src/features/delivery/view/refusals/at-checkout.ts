import { createContext } from "react";

/** Whether the checkout is open. It has its own dialogs for refused deliveries. */
export const AtCheckout = createContext(false);
