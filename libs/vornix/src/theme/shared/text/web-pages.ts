import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Slots } from "../slots";

const crumb = {
  color: "themeTextColor",
  fontSize: "sm",
  fontWeight: 500,
  letterSpacing: "xs",
  lineHeight: 4,
  m: 0,
  p: 0,
  textTransform: "uppercase",
} satisfies StyleRecord;

const smallPrint = {
  fontSize: { base: "xs", md: 12 },
  fontWeight: 200,
  lineHeight: 4,
} satisfies StyleRecord;

/** Texts that only the web site's pages draw: the crumbs of wide windows, the banner, and the eClub. */
export const webPageTexts = {
  desktopBreadcrumbVariant: crumb,
  desktopLastBreadcrumbVariant: crumb,

  globalBannerCareer: {
    color: "white",
    fontSize: { base: 10, lg: 13 },
    fontWeight: 100,
    right: 0,
    textTransform: "uppercase",
  },

  joinEClubHeading: {
    color: "white",
    fontSize: { base: 24, md: 32 },
    fontWeight: 500,
    lineHeight: 8,
    textAlign: "center",
    width: "60%",
  },
  joinEClubSubHeading: {
    color: "white",
    fontSize: 16,
    fontWeight: 200,
    mt: 4,
    textAlign: "center",
  },
  eClub_newsTextHeading: {
    color: "secondary.200",
    fontSize: 24,
    fontWeight: 500,
    lineHeight: 8,
    textAlign: "center",
    width: "70%",
  },
  eClub_newsTextSubHeading: {
    color: "role.heading",
    fontSize: 14,
    fontWeight: 600,
    letterSpacing: -0.3,
    lineHeight: 8,
    textAlign: "center",
    width: "70%",
  },
  eClub_smsText: { color: "role.heading", fontSize: 14, fontWeight: 200 },
  eClub_smsText_Primary: { color: "secondary.300", fontSize: 14, fontWeight: 400 },
  eClub_smsTextFooterText: {
    ...smallPrint,
    color: "role.body",
    textAlign: "center",
    width: { base: "100%", md: "70%" },
  },
  eClub_smsTextFooterLegalNoticeText: { ...smallPrint, color: "secondary.300" },
  eClub_TnCs_Text: { fontSize: 14, fontWeight: 200, lineHeight: 4, mb: 3 },
  eClub_TnCs_privacy_policy_text: {
    color: "primary.100",
    fontSize: 14,
    fontWeight: 200,
    lineHeight: 4,
    textDecoration: "underline",
  },
  eClubStickyCancelPressableText: {
    color: "secondary.300",
    fontSize: 16,
    fontWeight: 500,
    textAlign: "center",
    textTransform: "uppercase",
  },
  eclub_changeLocationCTAText: { color: "secondary.300", fontSize: 14, fontWeight: 400 },
  eclub_confirmation_confirmation_heading: {
    color: "role.heading",
    fontSize: { base: 24, md: 32 },
    fontWeight: 500,
    textAlign: "center",
  },
  eclub_selected_restaurant_name: { color: "role.heading", fontSize: 16, fontWeight: 500 },
} satisfies Slots;
