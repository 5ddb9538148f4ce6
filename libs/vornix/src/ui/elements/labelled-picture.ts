import { Platform } from "react-native";

/**
 * Props that make a labelled image readable for screen readers. iPhones only read `accessible`
 * views. Android reads every label, but leaves `accessible` views out of the name of a surrounding
 * button.
 */
export const labelledPicture = {
  accessible: Platform.OS === "ios" || undefined,
  role: "img",
} as const;
