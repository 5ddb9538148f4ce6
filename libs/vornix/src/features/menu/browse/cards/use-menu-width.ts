import { use } from "react";
import { useWindowDimensions } from "react-native";
import { KitContext } from "vornix/ui/style/kit-context";

/** The cards are 300 wide on wide windows, and fill a row with the gaps between them. */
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

/** The menu's content is as wide as a phone, and as its columns of cards on wider windows. */
export const useMenuWidth = () => useRow().width;

/** Between two cards. */
export const useMenuGap = () => useRow().gap;

/** How many cards stand side by side. */
export function useMenuColumns() {
  const { breakpoint } = use(KitContext).setting;
  return useRow().columns[breakpoint];
}
