import type { ThemeComponents } from "vornix/ui/style/theme-types";

const sectionTitle = {
  fontFamily: "TradeGothicLTStd-Bold",
  fontSize: 24,
  textTransform: "uppercase",
};
const callToAction = {
  fontFamily: "TradeGothicLTStd-Bold",
  fontSize: 16,
  textAlign: "center",
  textTransform: "uppercase",
};

/** Bold capitals for titles, and outlined order buttons on the restaurant cards. */
export const slots = {
  Button: {
    variants: {
      orderOnlineBtn: {
        bg: "white",
        borderColor: "secondary.300",
        borderWidth: 1,
        p: 1,
        width: "126px",
        _pressed: { bg: "primary.50", _text: { color: "white" } },
        _text: {
          color: "secondary.300",
          fontFamily: "body",
          fontWeight: 600,
          m: 2,
          textTransform: "uppercase",
        },
      },
    },
  },
  PopoverContent: {
    variants: { popoverRadius: ({ radiusValue }) => ({ borderRadius: radiusValue }) },
  },
  Text: {
    variants: {
      menuDetailDesciptionMobile: {
        color: "role.body",
        fontFamily: "TradeGothicLTStd-Medium",
        fontSize: 14,
      },
      restaurantDetails_ActionButtons_CTAButtonLabelText: {
        ...callToAction,
        color: "secondary.300",
      },
      restaurantDetails_Amenities_TitleText: {
        ...sectionTitle,
        color: "amenitiesHeadingColor",
        pb: 4,
      },
      restaurantDetails_OrderButton_LabelText: {
        ...callToAction,
        color: "orderFromHereButtonTextColor",
        py: 5,
      },
      restaurantDetails_RestAbout_TitleText: {
        ...sectionTitle,
        color: "restaurantAboutSectionHeadingTextColor",
        display: { base: "flex", lg: "none" },
        lineHeight: 6,
        mb: 4,
      },
      restaurantDetails_RestInfo_TitleText: {
        ...sectionTitle,
        color: "restDetailsRestInfoTitleColor",
        mb: { base: 2, lg: 0 },
        textAlign: { base: "center", lg: "left" },
      },
      restaurantDetails_RestTimings_TitleText: {
        ...sectionTitle,
        color: "restaurantHoursTextColor",
      },
    },
  },
} satisfies ThemeComponents;
