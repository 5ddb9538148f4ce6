import { Platform } from "react-native";

/**
 * Makes a picture with a label one that screen readers find. iPhones read only what is `accessible`.
 * Android reads every label, and leaves what is `accessible` out of the name of the button around it.
 */
export const labelledPicture = {
  accessible: Platform.OS === "ios" || undefined,
  role: "img",
} as const;
