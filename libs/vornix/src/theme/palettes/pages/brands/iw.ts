import type { StyleRecord } from "vornix/ui/style/style-types";
import { onBrightPicture } from "../eclub";
import type { BrandPages } from "../page-slots";

const olive = { color: "#514B46" } satisfies StyleRecord;

export const pages = {
  layout: onBrightPicture.layout,
  texts: {
    eClub_newsTextHeading: { ...olive, letterSpacing: -0.3 },
    eClub_newsTextSubHeading: olive,
    eClub_smsText: olive,
    eClub_smsTextFooterLegalNoticeText: {
      color: "role.body",
      textAlign: "center",
      width: { base: "100%", md: "70%" },
    },
    eClub_TnCs_privacy_policy_text: olive,
    eClubStickyCancelPressableText: olive,
    joinEClubHeading: {
      color: "role.body",
      fontFamily: "Vendeur-Stamp",
      fontSize: { base: 24, md: 32, lg: 40 },
      fontWeight: 400,
      width: "auto",
    },
    joinEClubHeadingSecondary: { color: "role.body" },
    joinEClubSubHeading: { color: "role.body", fontSize: 18 },
  },
} satisfies BrandPages;
