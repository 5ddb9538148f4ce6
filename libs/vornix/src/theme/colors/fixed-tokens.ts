/** Colours that are the same for all brands by default. */
export const fixedTokens = {
  appleSocialSignInBGColor: "#000000",
  facebookSocialSignInBGColor: "#1877F2",
  googleSocialSignInBGColor: "#FFFFFF",

  mobileVisaGradientFirst: "#16205F",
  mobileVisaGradientSecond: "#2A469E",
  mobileVisaGradientThird: "#3F66C4",
  mobileMasterCardGradientFirst: "#23262B",
  mobileMasterCardGradientSecond: "#5A1F21",
  mobileMasterCardGradientThird: "#8A3A28",
  mobileAmericanExpressGradientFirst: "#0B3B66",
  mobileAmericanExpressGradientSecond: "#14639E",
  mobileAmericanExpressGradientThird: "#2E7DB8",
  mobileDiscoverGradientFirst: "#F7F5F2",
  mobileDiscoverGradientSecond: "#FBE0C4",
  mobileDiscoverGradientThird: "#F5A65B",
  mobileJcbCardGradientFirst: "#0B4A8F",
  mobileJcbCardGradientSecond: "#1B6E5A",
  mobileJcbCardGradientThird: "#1F7A3D",

  linearGradientHeaderLight: "rgba(0, 0, 0, 0)",
  homescreenLocationTagBGColor: "rgba(255, 255, 255, 0.68)",
  jwcOrderAheadImgOverlayShade: "rgba(0, 0, 0, 0.55)",
} as const;

/** Colours of the banners on dishes. A key ends with an indicator's code, or with `Default`. */
export const indicatorBannerColors: Record<string, string> = {
  indicatorBannerColor_Default: "#606060",
};

/** Radii and paddings that are stored among the colours. */
export function measureTokens(squareCorners: boolean) {
  const radius = squareCorners ? 0 : 8;
  return {
    errorDialogModalBorderRadius: radius,
    confirmationModalBorderRadius: radius,
    cancelConfirmationModalBorderRadius: radius,
    myAccountCalendarCtaBorderRadius: radius,
    reservationCalendarCtaBorderRadius: radius,
    menuItemcardVerticalImageBorderRadius: radius,
    globalMessageBannerPadding: 1,
  };
}
