import type { LiteralColor, StyleRecord } from "vornix/ui/style/style-types";
import type { Slots } from "../../shared/slots";

const smallPrint = {
  fontSize: { base: "xs", md: 12 },
  fontWeight: 200,
  lineHeight: 4,
} satisfies StyleRecord;

const actionLabel = {
  fontSize: 16,
  fontWeight: 500,
  textAlign: "center",
  textTransform: "uppercase",
} satisfies StyleRecord;

const brown = "#4E311D";
const onPicture = { color: "white", textAlign: "center" } satisfies StyleRecord;

export const eClubTexts = {
  joinEClubHeading: {
    ...onPicture,
    fontSize: { base: 24, md: 32 },
    fontWeight: 500,
    lineHeight: 8,
    width: "60%",
  },
  joinEClubHeadingSecondary: {
    ...onPicture,
    fontSize: { base: 16, md: 18 },
    fontWeight: 500,
    lineHeight: 8,
    width: "60%",
  },
  joinEClubSubHeading: { ...onPicture, fontSize: 16, fontWeight: 200, mt: 4 },
  eclub_dob_subText: { color: "role.muted", fontSize: 14, fontWeight: 300, lineHeight: 5 },
  eclub_selected_restaurant_name: { color: "role.heading", fontSize: 16, fontWeight: 400 },
  eclub_selected_restaurant_preferred: { color: "role.heading", fontSize: 16 },
  eclub_changeLocationCTAText: { color: "role.action", fontSize: 14, fontWeight: 400 },
  eclubSecondarySubsCheckbox: { color: "role.body", fontSize: 14, lineHeight: 5 },
  eClub_TnCs_Text: { fontSize: 14, fontWeight: 200, lineHeight: 4, mb: 3 },
  eClub_TnCs_privacy_policy_text: {
    color: "primary.100",
    fontSize: 14,
    fontWeight: 200,
    lineHeight: 4,
    textDecoration: "underline",
  },
  eClubStickyCancelPressableText: { ...actionLabel, color: "role.action", fontWeight: 400 },
  eClubStickySignUpPressableText: { ...actionLabel, color: "white" },

  eClub_newsTextHeading: {
    color: brown,
    fontSize: 24,
    fontWeight: 500,
    lineHeight: 8,
    textAlign: "center",
    width: "70%",
  },
  eClub_newsTextSubHeading: {
    color: brown,
    fontSize: 14,
    fontWeight: 600,
    letterSpacing: -0.3,
    lineHeight: 8,
    textAlign: "center",
    width: "70%",
  },
  eClub_smsText: { color: brown, fontSize: 14, fontWeight: 200 },
  eClub_smsText_Primary: { color: "role.action", fontSize: 14, fontWeight: 400 },
  eclub_smsText_Info: { fontWeight: 500 },
  eClub_smsTextFooterText: {
    ...smallPrint,
    color: "role.body",
    textAlign: "center",
    width: { base: "100%", md: "70%" },
  },
  eClub_smsTextFooterLegalNoticeText: { ...smallPrint, color: "role.action" },

  eclub_confirmation_confirmation_heading: {
    color: "role.heading",
    fontSize: { base: 24, md: 32 },
    fontWeight: 500,
    mb: 4,
    mt: 5,
    textAlign: "center",
  },
  eClubConfirmationThanksDesc: {
    color: "role.body",
    fontSize: 16,
    lineHeight: 6,
    textAlign: "center",
  },
  eClubConfirmationThanksSubDesc: { textDecoration: "underline" },
  eClubConfirmationSignUpMobilePressableText: { ...actionLabel, color: "white" },
} satisfies Slots;

const action = {
  alignItems: "center",
  borderColor: "role.action",
  borderRadius: 10,
  borderWidth: 1,
  justifyContent: "center",
} satisfies StyleRecord;
const inBar = { ...action, height: "100%", px: 4, py: 2 } satisfies StyleRecord;
const narrow = { ...inBar, width: "48%" } satisfies StyleRecord;
const wide = { ...inBar, width: "30%" } satisfies StyleRecord;
const filled = { bg: "role.action", _hover: { opacity: 0.9 } } satisfies StyleRecord;

const sheet = {
  alignSelf: "center",
  bg: "role.card",
  borderRadius: { base: 0, md: 12 },
  maxWidth: "960px",
  px: { base: 5, md: 16 },
  py: { base: 6, md: 10 },
  width: "100%",
} satisfies StyleRecord;

/** A gradient that keeps headings readable on a picture. */
const veil = (strong: LiteralColor, weak: LiteralColor) =>
  ({
    bg: { linearGradient: { colors: [strong, weak], start: [0, 0], end: [0, 1] } },
  }) satisfies StyleRecord;

/** For brands with a bright picture and dark headings. */
export const onBrightPicture = {
  layout: { eClubBGGradient_box: veil("rgba(255, 255, 255, 0.85)", "rgba(255, 255, 255, 0.5)") },
  texts: {
    joinEClubHeadingSecondary: { color: "role.body" },
    joinEClubSubHeading: { color: "role.body" },
  },
} as const;

export const eClubLayout = {
  eClubBGGradient_box: veil("rgba(0, 0, 0, 0.65)", "rgba(0, 0, 0, 0.25)"),
  eClubSignUpBox: sheet,
  eClubNewsBox: { alignItems: "center", px: 5, py: 8, width: "100%" },
  eClub_smsTextHStack: { alignItems: "center", justifyContent: "center", my: 4, space: 3 },
  eClubUnsubscribeContainer: { ...sheet, space: 4 },
  EClubUnsubscribeFormContainer: {
    direction: { base: "column", md: "row" },
    maxWidth: 500,
    space: { base: 4, md: 8 },
  },
  eClubConfirmationBox: { ...sheet, alignItems: "center", my: { base: 0, md: 10 } },
  eClubConfirmationSignUpMobilePressable: { ...action, ...filled, minHeight: 12, px: 8, py: 3 },
  eClubStickyCancelDesktopPressable: wide,
  eClubStickyCancelMobilePressable: narrow,
  eClubStickySignUpDesktopPressable: { ...wide, ...filled },
  eClubStickySignUpMobilePressable: { ...narrow, ...filled },
} satisfies Slots;

export const eClubButtons = {
  EClubUnsubscribeSubmitButton: {
    alignSelf: { md: "flex-start" },
    bg: "primary.100",
    _hover: { bg: "role.accentDark" },
    _pressed: { bg: "role.accentDark" },
    _text: { color: "white" },
  },
} satisfies Slots;

export const eClubCheckboxes = {
  eclub_checkbox_color: { colorScheme: "primary" },
  eclub_restaurantOptions: { alignItems: "flex-start" },
} satisfies Slots;
