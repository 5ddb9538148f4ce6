import { useEffect } from "react";
import { hideSplash } from "./splash";

/** For a screen that may be the first one: the splash screen goes as soon as it has been drawn. */
export const useHiddenSplash = () => useEffect(hideSplash, []);
