import type { StyleRecord } from "vornix/ui/style/style-types";
import type { BrandPages } from "../page-slots";

const strong = { fontFamily: "bodyBold", fontWeight: 600 } satisfies StyleRecord;

export const pages = {
  texts: {
    desktopBreadcrumbVariant: strong,
    desktopLastBreadcrumbVariant: strong,
    eclub_confirmation_confirmation_heading: { fontFamily: "heading", fontWeight: 400 },
    eClub_newsTextHeading: { color: "#000000", fontFamily: "heading" },
    eClub_newsTextSubHeading: { color: "secondary.200" },
    eclub_selected_restaurant_name: strong,
    eclub_selected_restaurant_preferred: null,
    eclub_smsText_Info: strong,
    eClub_smsTextFooterLegalNoticeText: { color: "primary.100", fontFamily: "bodyBold" },
    eClub_TnCs_privacy_policy_text: strong,
    eClubConfirmationThanksDesc: { mt: -4 },
    eClubStickyCancelPressableText: { ...strong, color: "#000000" },
    eClubStickySignUpPressableText: strong,
    joinEClubHeading: {
      fontFamily: "heading",
      fontSize: { base: 24, md: 36 },
      fontWeight: 400,
      textTransform: "uppercase",
    },
  },
  slots: { Checkbox: { variants: { eclub_checkbox_color: { colorScheme: "red" } } } },
} satisfies BrandPages;
