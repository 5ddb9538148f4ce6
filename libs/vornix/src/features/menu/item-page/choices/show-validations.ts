import { createContext } from "react";

/** True for a moment after the guest has submitted a dish with a missing choice. */
export const ShowValidations = createContext(false);
