import { useEffect, useLayoutEffect } from "react";
import { Platform } from "react-native";
import { hideSplash } from "./splash";

/** A browser draws both at once; a phone first draws the screen, and then lets go of the splash. */
const useDrawn = Platform.OS === "web" ? useLayoutEffect : useEffect;

/** For a screen that may be the first one: the splash screen goes as soon as it has been drawn. */
export const useHiddenSplash = () => useDrawn(hideSplash, []);
