import { createContext } from "react";

/** Whether the checkout is open. */
export const AtCheckout = createContext(false);
