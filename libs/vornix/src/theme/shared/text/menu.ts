import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

export const menuTexts = {
  addBtnText: ({ addButtonText }: SlotProps) => {
    const isLong = (addButtonText?.length ?? 0) > 8;
    return {
      color: "white",
      fontSize: isLong ? 10 : "md",
      maxWidth: isLong ? "100%" : "70px",
      mb: isLong ? "2px" : 0,
      textAlign: "center",
      textTransform: "uppercase",
      _web: { maxWidth: { base: "70px", md: "110px" }, overflowWrap: "break-word" },
    };
  },
  categoryFontSize: {
    fontFamily: "headingSecondary",
    fontSize: { base: 24, md: 32 },
    fontWeight: 600,
  },
  categoryText: ({ isActive }: SlotProps) => ({ fontSize: "sm", fontWeight: isActive ? 600 : 400 }),
  listDescriptionText: {},
  menuCartHeaderTexLineHeightForApp: { lineHeight: 5 },
  menuItemCalorieText: { fontSize: { base: 12, md: 14 }, fontWeight: 200 },
  menuItemCarouselOptionName: { fontSize: 14, fontWeight: 400, lineHeight: 4 },
  menuItemCarouselPrice: { fontSize: 14, fontWeight: 500 },
  menuItemNameWeight: ({ isFromSmartRecsOrFrequentlyOrdered }: SlotProps) => ({
    fontSize: { base: 14, lg: isFromSmartRecsOrFrequentlyOrdered ? 14 : 20 },
    fontWeight: 500,
  }),
  menuItemPrice: { fontSize: { base: 12, md: 14 }, fontWeight: 500, pr: 1 },
  menuItemPriceContainerText: { fontSize: 14, fontWeight: 500 },
  menuListTextCTA: { fontSize: { base: 10, md: 14 }, fontWeight: 400 },
  menuSearchHighlightText: { fontSize: 14 },
  menuSearchSuggestSearchText: { fontSize: 12, fontWeight: 400 },
  pdfMenuButtonText: { mt: 1 },
  previousOrderAccordionHeaderMobileText: { fontSize: 14, fontWeight: 400 },
  previousOrderItemName: { color: "themeTextColor", fontWeight: 500 },
  previousOrderItemPrice: { color: "themeTextColor", fontWeight: 500 },
  previousOrderItemStatus: { fontWeight: 500 },
  previousOrderItemString: { color: "#707070", fontWeight: 400 },
  recommendationsHeading: {
    fontFamily: "headingSecondary",
    fontSize: { base: 20, md: 28 },
    fontWeight: 600,
  },
  reorderAddButtonText: { color: "reOrderAddBtnBorder", fontSize: 18, fontWeight: 500 },
  reorderButtonText: { color: "secondary.300", fontWeight: 500 },
  reorderNonLoggedInText: { fontSize: 16, fontWeight: 500 },
  scrollingNavigationCarouselItemText: ({ isActive }: SlotProps) => ({
    fontWeight: isActive ? 400 : 300,
  }),
  sectionHeaderLongDescription: {
    color: "categoriesHeadingColor",
    fontSize: { base: "sm", md: "md" },
  },
  sectionHeaderText: { color: "themeTextColor", fontWeight: 400 },
  subCategoryFontSize: {
    fontFamily: "headingSecondary",
    fontSize: { base: 18, md: 24 },
    fontWeight: 600,
  },
  subSectionHeaderText: { color: "themeTextColor", fontWeight: 400 },
  subSubCategoryFontSize: { color: "themeGrey", fontSize: { base: 16, md: 20 }, fontWeight: 600 },
} satisfies Slots;
