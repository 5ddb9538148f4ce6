import { useWindowDimensions } from "react-native";

const widths = { base: "100%", md: "622px", lg: "945px", xl: "1266px" };
const forFive = { ...widths, xl: "1580px" };
const forSix = { ...widths, xl: "1896px" };

/**
 * The menu's content is as wide as a phone, and as its columns of cards on wider windows: the widest
 * have room for five and six.
 */
export function useMenuWidth() {
  const { width } = useWindowDimensions();
  if (width >= 2160) return forSix;
  return width >= 1920 ? forFive : widths;
}
