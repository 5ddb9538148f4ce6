import { Dimensions } from "react-native";

/** Whether the device's screen is narrower than 992 points. The window's width doesn't matter. */
export const checkIsMobile = (): boolean => Dimensions.get("screen").width < 992;
