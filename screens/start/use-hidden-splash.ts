import { useEffect, useLayoutEffect } from "react";
import { Platform } from "react-native";
import { hideSplash } from "./splash";

/**
 * On a phone, the screen has to be visible before the splash screen is removed. A browser paints
 * both changes together, so it can remove the splash screen earlier.
 */
const useAfterRender = Platform.OS === "web" ? useLayoutEffect : useEffect;

/** Hides the splash screen once the calling screen has rendered. */
export const useHiddenSplash = () => useAfterRender(hideSplash, []);
