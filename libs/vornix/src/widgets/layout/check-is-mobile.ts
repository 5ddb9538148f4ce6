import { Dimensions } from "react-native";

/** Whether the device's screen is narrower than 992 points. */
export const checkIsMobile = (): boolean => Dimensions.get("screen").width < 992;
