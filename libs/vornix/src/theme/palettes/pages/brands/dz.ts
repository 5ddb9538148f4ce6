import type { BrandPages } from "../page-slots";

const strong = { fontFamily: "Montserrat-Bold" };
const plain = { fontFamily: "Montserrat-Regular" };

export const pages = {
  texts: {
    eClub_TnCs_Text: plain,
    eClub_newsTextHeading: {
      fontFamily: "headingSecondary",
      fontWeight: 800,
      letterSpacing: -0.3,
    },
    eClub_newsTextSubHeading: { color: "role.muted", fontWeight: 500 },
    eClubConfirmationSignUpMobilePressableText: strong,
    eClubStickyCancelPressableText: strong,
    eClubStickySignUpPressableText: strong,
    joinEClubHeading: {
      fontFamily: "LeagueGothic-Regular",
      fontSize: { base: 28, md: 40 },
      fontWeight: 400,
    },
    joinEClubSubHeading: plain,
  },
} satisfies BrandPages;
