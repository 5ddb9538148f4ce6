import type { ThemeComponents } from "vornix/ui/style/theme-types";

const sectionTitle = { fontFamily: "A38-Bold", fontSize: 24 };
const callToAction = {
  color: "orderFromHereButtonTextColor",
  fontFamily: "A38-Regular",
  fontSize: 20,
  textAlign: "center",
  textTransform: "uppercase",
};

/** This brand's own face for section titles and calls to action. */
export const slots = {
  PopoverContent: { variants: { popoverRadius: { borderRadius: 0 } } },
  Text: {
    variants: {
      categoryFontSize: { fontFamily: "A38-Regular", fontSize: { base: 26, md: 36 } },
      subCategoryFontSize: { fontFamily: "A38-Regular", fontSize: { base: 18, md: 28 } },
      restaurantDetails_Amenities_TitleText: {
        ...sectionTitle,
        color: "amenitiesHeadingColor",
        pb: 4,
      },
      restaurantDetails_OrderButton_LabelText: { ...callToAction, color: "white", py: 5 },
      restaurantDetails_RestAbout_TitleText: {
        ...sectionTitle,
        color: "restaurantAboutSectionHeadingTextColor",
        display: { base: "flex", lg: "none" },
        lineHeight: 6,
        mb: 4,
      },
      restaurantDetails_RestTimings_TitleText: {
        ...sectionTitle,
        color: "restaurantHoursTextColor",
      },
      restaurantDetails_RestWaitlist_JoinWaitlistText: {
        ...callToAction,
        color: "white",
        px: 2,
        py: 2.5,
      },
    },
  },
} satisfies ThemeComponents;
