import { createContext } from "react";

/** For a moment after the guest wanted to go on with an unfinished dish. */
export const IsRefused = createContext(false);
