import { use } from "react";
import { useWindowDimensions } from "react-native";
import { KitContext } from "vornix/ui/style/kit-context";

/**
 * Sizes by breakpoint. From `md` on, cards are about 300px wide, and fill the row with their gaps.
 */
const usual = {
  width: { base: "100%", md: "622px", lg: "945px", xl: "1266px" },
  gap: { base: 0, md: "32px", lg: "24px", xl: "22px" },
  columns: { base: 2, sm: 2, md: 2, lg: 3, xl: 4 },
};
const forFive = {
  width: { ...usual.width, xl: "1580px" },
  gap: { ...usual.gap, xl: "20px" },
  columns: { ...usual.columns, xl: 5 },
};
const forSix = {
  width: { ...usual.width, xl: "1896px" },
  gap: { ...usual.gap, xl: "19px" },
  columns: { ...usual.columns, xl: 6 },
};

function useRow() {
  const { width } = useWindowDimensions();
  if (width >= 2160) return forSix;
  return width >= 1920 ? forFive : usual;
}

/** Returns the width of the menu's content by breakpoint. */
export const useMenuWidth = () => useRow().width;

/** Returns the horizontal gap between two cards by breakpoint. */
export const useMenuGap = () => useRow().gap;

/** Returns how many cards fit in a row. */
export function useMenuColumns() {
  const { breakpoint } = use(KitContext).setting;
  return useRow().columns[breakpoint];
}
