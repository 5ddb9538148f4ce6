import { Dimensions } from "react-native";

/** Whether the device's whole screen is narrower than a small laptop's. */
export const checkIsMobile = (): boolean => Dimensions.get("screen").width < 992;
