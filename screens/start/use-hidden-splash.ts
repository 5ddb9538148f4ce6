import { useEffect, useLayoutEffect } from "react";
import { Platform } from "react-native";
import { hideSplash } from "./splash";

/**
 * A browser paints both changes at once. On a phone, the screen has to render before the splash
 * goes.
 */
const useAfterRender = Platform.OS === "web" ? useLayoutEffect : useEffect;

/**
 * Hides the splash screen once the calling screen has rendered. For screens that may be the first.
 */
export const useHiddenSplash = () => useAfterRender(hideSplash, []);
