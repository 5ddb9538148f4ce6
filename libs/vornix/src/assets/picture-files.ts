/** Picture files by name. "@2x" in a file's name means two pixels for each point. */
type Files = Record<string, string>;

interface Pictures {
  /** Each brand has its own file in `pictures/<brand>/`. */
  ofBrand: Files;
  /**
   * Each brand has its own file, in the colours of its theme. Brands that use another brand's theme
   * on phones have a second file in `pictures/<brand>/phone/`.
   */
  ofTheme: Files;
  /** All brands share the file in `pictures/common/`. */
  ofAllBrands: Files;
  /** Pictures that only one brand has. */
  ofOneBrand: Record<string, Files | undefined>;
}

/** The brands' pictures for phones and browsers. */
const inApp: Pictures = {
  ofBrand: {
    "hero-image": "hero-image@2x.png",
    "phone-in-hand-modal": "phone-in-hand-modal@3x.png",
    "menu-item-details-top-image": "menu-item-details-top-image@2x.png",
    "togo-delivery-modal-pickup": "togo-delivery-modal-pickup@3x.png",
    "empty-cart": "empty-cart@3x.png",
    "breadstick-tilted": "breadstick-tilted@3x.png",
    "delivery-img": "delivery-img@2x.png",
    "orvalo-map": "orvalo-map@2x.png",
    "order-confirmation-car": "order-confirmation-car@2x.png",
    "location-access-modal-icon": "location-access-modal-icon@3x.png",
    "curbside-waiting-stand": "curbside-waiting-stand@3x.png",
    "curbside-checkin-togo": "curbside-checkin-togo@3x.png",
    "parking-board": "curbside-checkin-togo@3x.png",
    "track-your-order-bg": "track-your-order-bg@2x.png",
    "mobile-pay-table-tent-scan": "mobile-pay-table-tent-scan@3x.png",
    "mobile-pay-check-scan": "mobile-pay-check-scan@3x.png",
    "mobile-pay-check-scan-closeup": "mobile-pay-check-scan-closeup@3x.png",
    "mobile-pay-restaurant": "mobile-pay-restaurant@3x.png",
    "mobile-pay-cards": "mobile-pay-cards@3x.png",
    "mobile-pay-scan-guidelines": "mobile-pay-scan-guidelines@2x.png",
    "mobile-pay-check-error": "mobile-pay-check-error@3x.png",
    "mobile-pay-web-img": "mobile-pay-web-img@3x.png",
    jw_no_wait: "jw_no_wait@3x.png",
    jw_unavailable: "jw_unavailable@3x.png",
    "remote-checkin-bg-img": "remote-checkin-bg-img@2x.png",
    "wcac-order-ahead-bg-img": "order-ahead-bg-img@2x.png",
    "order-ahead-bg-img": "order-ahead-bg-img@2x.png",
    "wine-while-you-wait": "wine-while-you-wait@3x.png",
    "phone-in-hand": "phone-in-hand-modal@3x.png",
    "quality-story-bg-img": "order-ahead-bg-img@2x.png",
    "reservation-img": "order-ahead-bg-img@2x.png",
    "locations-infographic": "locations-infographic@3x.png",
    "brand-circle": "brand-circle@3x.png",
    "mobile-onboarding-screen-ios-01": "mobile-onboarding-screen-ios-01@2x.png",
    "mobile-onboarding-screen-ios-02": "mobile-onboarding-screen-ios-02@2x.png",
    "mobile-onboarding-screen-ios-03": "mobile-onboarding-screen-ios-03@2x.png",
    "mobile-onboarding-screen-ios-04": "mobile-onboarding-screen-ios-04@2x.png",
    "mobile-onboarding-screen-android-01": "mobile-onboarding-screen-ios-01@2x.png",
    "mobile-onboarding-screen-android-02": "mobile-onboarding-screen-ios-02@2x.png",
    "mobile-onboarding-screen-android-03": "mobile-onboarding-screen-ios-03@2x.png",
    "mobile-onboarding-screen-android-04": "mobile-onboarding-screen-ios-04@2x.png",
    "chicken-alfredo-togo-bag": "delivery-img@2x.png",
    "a-to-go-specialist": "track-your-order-bg@2x.png",
    "when-you-arrive": "order-confirmation-car@2x.png",
    "check-in-using": "phone-in-hand-modal@3x.png",
    recaptcha: "recaptcha@3x.png",
    "bestseller-bg": "order-ahead-bg-img@2x.png",
    "order-confirmation-suggestion-1": "order-ahead-bg-img@2x.png",
    "soup-salad-sticks": "order-ahead-bg-img@2x.png",
    "waiter-taking-order": "order-ahead-bg-img@2x.png",
  },
  ofTheme: {
    "rd-about-bg-mobile": "rd-about-bg-mobile@2x.png",
    "rd-timings-bg-mobile": "rd-timings-bg-mobile@2x.png",
    "order-settings-bg-texture-two": "order-settings-bg-texture-two.png",
    "bg-texture": "bg-texture.png",
    "confirm-pickup-texture-bg": "confirm-pickup-texture-bg.png",
    "gratuity-texture": "gratuity-texture.png",
    "slider-end": "slider-end@3x.png",
    "pre-checkin-bg-color": "pre-checkin-bg-color.png",
    "waitlist-location-header-bg-texture": "waitlist-location-header-bg-texture.png",
    "waitlist-bannerBg": "order-settings-bg-texture-two.png",
    "background-texture": "bg-texture.png",
  },
  ofAllBrands: {
    "sodium-indicator": "sodium-indicator@3x.png",
    "geo-trust-secured-card": "geo-trust-secured-card@3x.png",
    "mobile-visa-logo": "mobile-visa-logo@3x.png",
    "mobile-mastercard": "mobile-mastercard@3x.png",
    "mobile-discover-card": "mobile-discover-card@3x.png",
    "american-express-logo": "american-express-logo@3x.png",
    "jcb-card-logo": "jcb-card-logo@3x.png",
    "green-bg-tick": "green-bg-tick@3x.png",
    "pq-club": "pq-club@3x.png",
    "dunmarrow-club": "dunmarrow-club@3x.png",
    "fenwise-club": "fenwise-club@3x.png",
    "mallow-club": "mallow-club@3x.png",
    "nuvamar-club": "nuvamar-club@3x.png",
    "quarr-club": "quarr-club@3x.png",
    "ulverdan-club": "ulverdan-club@3x.png",
    "ambervale-club": "ambervale-club@3x.png",
    "jx-club": "jx-club@3x.png",
    "menu-listing-sodium-warning": "sodium-indicator@3x.png",
  },
  ofOneBrand: {
    QN: {
      "winelocker-onboarding-1": "winelocker-onboarding-1@2x.png",
      "winelocker-onboarding-2": "winelocker-onboarding-2@2x.png",
      "winelocker-onboarding-3": "winelocker-onboarding-3@2x.png",
      "winelocker-landing": "winelocker-onboarding-1@2x.png",
      "my-wine-lockers-hero": "my-wine-lockers-hero@2x.png",
      "wine-locker-history-hero": "wine-locker-history-hero@2x.png",
      "keyholders-header": "keyholders-header@2x.png",
      "wine-gift-confirmation": "wine-gift-confirmation@3x.png",
      "wine-sample-image": "wine-sample-image@3x.png",
    },
  },
};

/** The brands' pictures for browsers only. */
const onSite: Pictures = {
  ofBrand: {
    "cart-header-bg": "cart-header-bg.png",
    "header-texture": "cart-header-bg.png",
    "join-eclub-background": "join-eclub-bg-desktop.webp",
    "join-eclub-bg-desktop": "join-eclub-bg-desktop.webp",
    "join-eclub-building": "join-eclub-building.webp",
    "join-eclub-text": "phone-in-hand-modal@3x.png",
    "ma-bg": "ma-bg.webp",
    "faqs-header-bg-mobile": "faqs-header-bg-mobile@2x.png",
    "faqs-header-bg-desktop": "faqs-header-bg-desktop@2x.png",
    "faqs-bg-mobile": "faqs-header-bg-mobile@2x.png",
    "faqs-bg-desktop": "faqs-header-bg-desktop@2x.png",
    "contactus-confirmation-bg-mobile": "contactus-confirmation-bg-mobile@2x.png",
    "contactus-confirmation-bg-desktop": "contactus-confirmation-bg-desktop.webp",
    "receipt-portal-heading-section": "faqs-header-bg-desktop@2x.png",
    "receipt-portal-confirmation-bg-mobile": "contactus-confirmation-bg-mobile@2x.png",
    "receipt-portal-confirmation-bg-desktop": "contactus-confirmation-bg-desktop.webp",
    "reservation-wide-img": "join-eclub-bg-desktop.webp",
    "rd-waitlist-bg-desktop": "rd-waitlist-bg-desktop@2x.png",
    "rd-about-bg-desktop": "rd-about-bg-desktop@2x.png",
    "pd-bg-image": "join-eclub-bg-desktop.webp",
    "pd-req-bg": "ma-bg.webp",
    "live-music-bg": "live-music-bg.png",
    "live-music-bg-mobile": "live-music-bg-mobile@2x.png",
    "live-music-title-bg": "live-music-title-bg@2x.png",
    "talent-section-bg": "talent-section-bg.png",
    "talent-section-bg-mobile": "talent-section-bg-mobile@2x.png",
    "water-stroke": "water-stroke.png",
  },
  ofTheme: { "order-settings-bg-texture-one": "order-settings-bg-texture-two.png" },
  ofAllBrands: { "pd-phone-flag": "pd-phone-flag@3x.png" },
  ofOneBrand: { NQ: { "cover-bg-img": "cover-bg-img.png" } },
};

/** Pictures that belong to no brand. */
export const commonPictures: Files = {
  "background-texture": "common/background-texture.png",
  "linen-texture": "common/linen-texture.png",
};

/** Returns the code of the brand whose pictures and icons the given one uses. */
export const pictureBrand = (conceptCode: string) => (conceptCode === "PQC" ? "PQ" : conceptCode);

/** Brands that use another brand's theme on phones. */
const inOtherTheme = ["UZ", "IW", "WJ"];

const within = (folder: string, files: Files = {}): Files =>
  Object.fromEntries(Object.entries(files).map(([name, file]) => [name, `${folder}/${file}`]));

function locate(pictures: Pictures, conceptCode: string, isPhone: boolean): Files {
  const brand = pictureBrand(conceptCode);
  const themeFolder = isPhone && inOtherTheme.includes(brand) ? `${brand}/phone` : brand;
  return {
    ...within(brand, pictures.ofBrand),
    ...within(brand, pictures.ofOneBrand[brand]),
    ...within(themeFolder, pictures.ofTheme),
    ...within("common", pictures.ofAllBrands),
  };
}

/** Returns the brand's files for a phone build. */
export const phonePictures = (conceptCode: string) => locate(inApp, conceptCode, true);

/** Returns the brand's files for browsers. `isPhone` is for the app's preview. */
export const browserPictures = (conceptCode: string, isPhone: boolean): Files => ({
  ...locate(inApp, conceptCode, isPhone),
  ...locate(onSite, conceptCode, isPhone),
});
