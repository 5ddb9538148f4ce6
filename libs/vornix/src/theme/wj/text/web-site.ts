import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnSlots } from "../../layer-components";

const bold = { fontFamily: "bodyBold" } satisfies StyleRecord;
const boldBlack = { color: "#000000", fontFamily: "bodyBold" } satisfies StyleRecord;

/** The crumbs, the eClub and its sign-up. */
export const webSiteTexts = {
  categoryTextTitle: bold,
  desktopBreadcrumbVariant: bold,
  desktopLastBreadcrumbVariant: bold,
  eClub_newsTextHeading: { color: "#000000", fontFamily: "heading" },
  eClub_newsTextSubHeading: { color: "secondary.200" },
  eClub_TnCs_privacy_policy_text: { fontFamily: "bodyBold", fontWeight: 600 },
  eClubConfirmationThanksDesc: { mt: -4 },
  eclubSecondarySubsCheckbox: { mt: -1 },
  eClubStickyCancelPressableText: boldBlack,
  joinEClubHeading: {
    fontFamily: "heading",
    fontSize: { base: 24, md: 36 },
    fontWeight: 400,
    textTransform: "uppercase",
  },
} satisfies OwnSlots;
