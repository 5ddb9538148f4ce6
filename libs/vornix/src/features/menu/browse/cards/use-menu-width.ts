import { use } from "react";
import { useWindowDimensions } from "react-native";
import { KitContext } from "vornix/ui/style/kit-context";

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

const columns = { base: 2, sm: 2, md: 2, lg: 3, xl: 4 };

/** How many cards stand side by side in that width. */
export function useMenuColumns() {
  const { breakpoint } = use(KitContext).setting;
  const { width } = useWindowDimensions();
  if (width >= 2160) return 6;
  return width >= 1920 ? 5 : columns[breakpoint];
}
