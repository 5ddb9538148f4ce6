import type { StyleRecord } from "vornix/ui/style/style-types";
import type { BrandPages } from "../page-slots";

const strong = { fontFamily: "bodyBold", fontWeight: 600 } satisfies StyleRecord;

export const pages = {
  texts: {
    desktopBreadcrumbVariant: strong,
    desktopLastBreadcrumbVariant: strong,
    eClub_newsTextHeading: { color: "#000000", fontFamily: "heading" },
    eClub_newsTextSubHeading: { color: "role.body" },
    eClub_TnCs_privacy_policy_text: strong,
    eClubConfirmationThanksDesc: { mt: -4 },
    eClubStickyCancelPressableText: { ...strong, color: "#000000" },
    joinEClubHeading: {
      fontFamily: "heading",
      fontSize: { base: 24, md: 36 },
      fontWeight: 400,
      textTransform: "uppercase",
    },
  },
  slots: { Checkbox: { variants: { eclub_checkbox_color: { colorScheme: "red" } } } },
} satisfies BrandPages;
