import type { Call } from "../frame/call";
import { type Brand, brands, type ConceptCode, givesBreadsticks } from "../world/brands";
import { dishId } from "../world/menu/catalogue";
import { restaurantsOf } from "../world/restaurants";

/** The badges of menu items. `text` is the label on the ribbon of an item's card. */
export const indicators = [
  { indicatorCode: "NI", imageUrl: "new.svg", longDescription: "New item", text: "New" },
  {
    indicatorCode: "GF",
    imageUrl: "favorite.svg",
    longDescription: "Guest favorite",
    text: "Guest Favorite",
  },
  { indicatorCode: "SP", imageUrl: "spicy.svg", longDescription: "Spicy" },
  { indicatorCode: "VG", imageUrl: "vegetarian.svg", longDescription: "Vegetarian" },
  { indicatorCode: "GS", imageUrl: "gluten-sensitive.svg", longDescription: "Gluten-sensitive" },
  { indicatorCode: "LC", imageUrl: "light.svg", longDescription: "Under 600 calories" },
  {
    indicatorCode: "Sodium Philly",
    imageUrl: "sodium.svg",
    longDescription:
      "Warning: the sodium content of this item is higher than the total daily recommended limit (2,300 mg).",
  },
];

const topIndicators = indicators.flatMap(({ indicatorCode, text }) =>
  text ? [{ indicatorCode, indicatorText: text }] : [],
);

const sisterClubs = (own: ConceptCode) =>
  Object.entries(clubs)
    .filter(([code]) => code !== own)
    .map(([, club]) => `'${club}'`)
    .join(",");
const clubs = {
  PQ: "general-pq-Logo",
  DZ: "general-dunmarrow-logo",
  MQ: "general-mallow-logo",
  NQ: "general-nuvamar--logo",
};

const signUpSources = (code: ConceptCode) =>
  ["Join eClub Page", "VoZe Order", "Waitlist", "Reservation", "Create Account"].flatMap((page) =>
    ["APP", "WEB"].map((channel) => ({
      page,
      channel,
      signupSource: `${code.toLowerCase()}_${channel.toLowerCase()}_${page.toLowerCase().replace(/ /g, "_")}`,
    })),
  );

/** The steps of a pickup, in a loose form of JSON. The values are keys of texts and settings. */
const pickupSteps = `{
  inRest: [{text: 'text.oc.inrest.1'}, {text: 'text.oc.inrest.2'}],
  curbsideEnabled: [
    {heading: 'text.oc.curbside.1h', text: 'text.oc.curbside.1', imageURL: 'pickupStepPark'},
    {heading: 'text.oc.curbside.2h', text: 'text.oc.curbside.2', imageURL: 'pickupStepTell'}
  ],
  curbsideDisabled: [{text: 'text.oc.inrest.1'}, {text: 'text.oc.inrest.2'}]
}`;

/** Quarrington's private dining pages, which replace the default ones. */
const roomPages = JSON.stringify({
  privatedining: [
    ["Home", "privatediningHomeContent"],
    ["Amenities", "amenitiesContent"],
    ["Sample Menus", "sampleMenusContent"],
    ["Corporate Events", "corporateContent"],
    ["Celebrations", "celebrationsContent"],
    ["Bridal Events", "bridalContent"],
    ["Make a Request"],
  ].map(([pageType, ...contentIds]) => ({
    pageType,
    pageName: pageType,
    content: { channelType: "WEB", contentIds },
  })),
});

/** Returns the OAuth settings for the sandbox's own sign-in pages. */
const authConfig = (code: ConceptCode, site: string) => ({
  clientId: "vornix-app",
  authorityBase: `${site}/identity/`,
  authorityUrlSuffix: "/oauth2/v2.0",
  tenantId: "sandbox",
  policies: { signUpSignIn: "signin" },
  knownAuthorities: [new URL(site).host],
  scope: "openid offline_access profile",
  redirectUri: { ios: returnAddress(code), android: returnAddress(code) },
});

const returnAddress = (code: ConceptCode) => `vornix-${code.toLowerCase()}://auth`;

const opensChoicesInPlace = (code: ConceptCode, headers: Call["headers"]) =>
  headers["x-source-channel"] === "WEB" && ["DZ", "QN"].includes(code);

const picturesOf = (code: ConceptCode) => `/pictures/${code === "PQC" ? "PQ" : code}`;

const settings = (code: ConceptCode, { name }: Brand, { origin, site, headers, world }: Call) => ({
  restaurant: { radius: 100, resultsPerPage: 15 },
  appAuthConfig: JSON.stringify(authConfig(code, site)),
  webAuthConfig: JSON.stringify(authConfig(code, site)),
  appStoreURL: `${site}/store/ios`,
  playStoreURL: `${site}/store/android`,
  signUpSources: JSON.stringify(signUpSources(code)),
  onlineorder_enable_crm_precheck: "true",
  onlineorder_crm_signup_source: `${code.toLowerCase()}_web_checkout`,
  "orderconf-secondary-signup": sisterClubs(code),
  "orderconf-signupsrc": `${code.toLowerCase()}_web_order`,
  "orderconf-m-signupsrc": `${code.toLowerCase()}_app_order`,

  // Menu
  // Ironwyke (IW) has no menu until the guest has chosen a restaurant.
  enableDefaultMenu: String(code !== "IW"),
  defaultMenuRestaurantNum: String(restaurantsOf(code)[0].number),
  hidePricingForDefaultMenu: "true",
  isMenuImagesSupported: "true",
  displaySubcategoryDescription: "true",
  displayCatHeroImage: "false",
  isAdvanceOrderingAllowed: "true",
  topIndicators: JSON.stringify({ indicatorList: topIndicators }),
  mediaRoot_marketing_indicator_https: `${origin}/indicators`,
  mediaRoot_menulistingimage_url: `${origin}/pictures/food/cheese-board.webp`,
  mediaRoot_stoneimage_url: `${origin}/pictures/food/bread-basket.webp`,
  excludedMenuSearchKeywords: "",
  generousPourProducts: "red-wine,white-wine",
  enableMenuItemsSmartRec: "true",
  enableMenuGridSmartRec: "true",
  enableMenuDetailsSmartRec: "true",
  enableShoppingCartSmartRec: "true",
  menuBrowseSmartRecThreshold: "6",
  menuGridSmartRecThreshold: "12",
  productDetailsSmartRecThreshold: "4",
  shoppingCartSmartRecThreshold: "6",
  menuBrowseSmartRecMboxName: "menu-browse",
  menuGridSmartRecMboxName: "menu-grid",
  productDetailsSmartRecMboxName: "product-details",
  shoppingCartSmartRecMboxName: "shopping-cart",
  itemLevelInstructions: "true",
  ItemDetailsSplInstrMaxLength: "60",
  supportBottomSheetForModifiers: String(!opensChoicesInPlace(code, headers)),

  // Orders, payments and links
  locationTimeConfirmExpiredThreshold: "15",
  checkExpirationThreshold: "15",
  maximumNumberOfGuests: "99",
  emptyCartSwitchGiftCardsUrl: "/gift-cards",
  globalBannerCareersUrl: "/careers/all",
  orderLookupExpiryDays: "30",
  isCheckoutCouponEnabled: "true",
  paymentCVV_enabled: "true",
  isPaypalToGoEnabled: "true",
  isPaypalMobilePayEnabled: "true",
  isApplePayMobilePayEnabled: "true",
  isGooglePayMobilePayEnabled: "true",
  paypalDisplayName: name,
  paypalAuthorizationID: "sandbox_paypal",
  isFraudProtectToGoEnabled: "false",
  isFraudProtectWebMobilePayEnabled: "false",
  display_profile_gift_cards: "true",
  enableMyAccountAddCreditCard: "true",
  giftCardPinMaxLength: "4",
  maximumGCAllowedPerOrder: "4",
  maximumGCAllowedPerCheck: "4",
  // reCAPTCHA's public test key, which accepts every response.
  gcbalance_captcha_public_key: "6LeIxAcTAAAAAJcZVRqyHh71UMIGEGNQ_MXiZKhI",
  // The pages ask for the number of guests instead.
  complimentary_Items_Quantity_Enabled: "false",
  isBreadIncluded: String(givesBreadsticks(code)),
  breadCountUpsellUrlTogo: givesBreadsticks(code)
    ? `${site}/menu/starters/${dishId("garlic-breadsticks")}`
    : "",
  togo_checkout_special_instruction_maxlength: "100",
  catering_checkout_special_instruction_maxlength: "200",
  delivery_checkout_special_instruction_maxlength: "100",
  checkout_driver_instruction_maxlength: "250",
  checkout_name_maxlength: "32",
  email_maxlength: "64",
  max_tip_percentage: "25",
  max_tip_label_step: "5",
  defaultTipPercentage: "15",

  // Paying at the table
  mobile_pay_max_tip_percentage: "30",
  mobile_pay_tip_label_step: "5",
  defaultMobilePayTipPercentage: "20",
  surveyURL: `${site}/survey`,

  // Delivery
  enableTogoDeliveryAsap: "true",
  extDeliveryScheduledEnabled: String(world.schedulesDeliveries),
  extDeliveryInterval: "15",
  extScheduledDeliveryThreshold: "60",
  extDeliveryScheduleDays: "7",
  extDeliveryMaxTipAmountThreshold: "50",
  deliveryHighDemandThreshold: "70",
  quoteDropOffETAPreThreshold: "10",
  quoteDropOffETAPostThreshold: "5",
  checkout_shipping_price_tooltip: "Delivery is brought by our partner.",

  // After the order, and e-clubs
  enableGeoFence: "true",
  geoFenceLocationRadius: "150",
  estimatedGeoFenceAlertThreshold: "10",
  orderTrackingTimeCounter: "true",
  orderTracingCounterThreshold: "30",
  curbsideInstructionsMaxLength: "100",
  pickupMyOrderDetails: pickupSteps,
  confirmation_thanksfororder_togo_pickup: `${origin}${picturesOf(code)}/order-confirmation-car@2x.png`,
  pickupStepPark: `${origin}${picturesOf(code)}/order-confirmation-car@2x.png`,
  pickupStepTell: `${origin}${picturesOf(code)}/curbside-checkin-togo@3x.png`,
  // A relative URL, because the app can't read a port in this loose form of JSON.
  orderconf_marketing_data:
    "[{imageFileName: '/pictures/food/tiramisu.webp', title: 'Room for dessert?', desc: 'Add a tiramisu to your next order.'}]",
  enableEclubField: "true",
  enableSurveyField: "true",
  togoSurveyAppUrl: `${site}/survey?order=`,
  eclubSmsSubsEnable: "true",
  joinEclubSMSSubscriptionDetails: JSON.stringify({ phoneNumber: "55555", message: "JOIN" }),

  // Restaurants, tables, contact and maps
  enableTargeter: "true",
  targeterPath: "/restaurant-details",
  reservationEnabled: "true",
  enableReservationQuestions: "true",
  showPrivateDining: "true",
  privateDiningHome: "/private-dining/home",
  privatedining: code === "QN" ? roomPages : "",
  isHappyHourEnabled: "true",
  isLiveMusicEnabled: "true",
  displayBrandImageInRestDetails: "false",
  // Ambervale 38 (A38) lets guests search for restaurants by state.
  locationSearchByState: String(code === "A38"),
  waitListConfirmationReloadTimeInSeconds: "60",
  waitlist_position_threshold: "3",
  contactusEnableContactus: "true",
  contactusEnableFaq: "true",
  contactusEnableTeamMembers: "true",
  contactusFormCommentLength: "1000",
  enableGuestRelation: "true",
  mapBoxStaticAPI: `${origin}/map/streets/static/`,
  mapBoxAccessToken: "sandbox",
  mapBoxMarkerColor: "7a2e2e",
  mapMarkerUrl: "",
});

/** Returns the banners of the home screen. `eventName` is a banner's link. */
const events = ({ origin, site }: Call) => ({
  desserts: {
    eventImage: `${origin}/pictures/food/banner-desserts.webp`,
    eventName: `${site}/live-music`,
  },
  tables: {
    eventImage: `${origin}/pictures/food/banner-seafood.webp`,
    eventName: "/reservations",
  },
});

export function appAttributes(call: Call) {
  const { origin, site, session, world } = call;
  const code = session.brand;
  const brand = brands[code];
  const wallet = {
    allowedAuthMethods: ["supports3DS"],
    allowedCardNetworks: ["amex", "discover", "masterCard", "visa"],
    paymentMerchantId: "merchant.sandbox",
  };
  const hero = (path: string) => [{ url: `${origin}${path}`, imgAltText: brand.description }];
  return {
    currentConceptCode: code,
    concept: { conceptCode: code, conceptCodeDesc: brand.name },
    // Without the scheme, which the app adds to links.
    productionURL: site.replace(/^https?:\/\//, ""),
    configs: settings(code, brand, call),
    mobileApp: {
      ios: { minVersion: "1.0.0", forceVersions: "", notifyVersions: "", updateMessage: "" },
      android: { minVersion: "1.0.0", forceVersions: "", notifyVersions: "", updateMessage: "" },
      events: code === "NQ" ? events(call) : undefined,
    },
    heroMedia: hero(`${picturesOf(code)}/join-eclub-bg-desktop.webp`),
    mobileHeroMedia: hero(`/pictures/food/${brand.picture}.webp`),

    futureDaysThreshold: 14,
    cateringDeliveryFutureDaysThreshold: 30,
    cateringDeliveryEnabled: !["IW", "QN", "UZ"].includes(code),
    orderDescEnabled: true,
    orderAheadOrderDescEnabled: true,
    courseOptions: { DEFAULT_COURSE: "Main course", SECOND_COURSE: "Starters" },
    condiments: ["Ketchup", "Mustard", "Mayonnaise", "Hot sauce", "Grated cheese"],
    deliveryOccasion: ["Business lunch", "Birthday", "Family meal", "Other"].map(
      (deliveryOccasionType) => ({ deliveryOccasionType }),
    ),
    deliveryAddressTypes: { Home: "Home", Business: "Business", Other: "Other" },
    carTypeList: ["Car", "SUV", "Truck", "Van", "Other"],
    carColorList: ["White", "Black", "Gray", "Silver", "Red", "Blue", "Green", "Other"],
    iscouponDisplayEnabled: true,

    applePayConfig: wallet,
    googlePayConfig: { ...wallet, gateway: "sandbox", gatewayMerchantId: "sandbox" },
    paymentFlagInfo: {
      webApplePay: true,
      webGooglePay: true,
      applePayThresholdDays: 5,
      googlePayThresholdDays: 5,
      gcCheckBalanceWithPINEnable: true,
    },
    paymentCorrelationId: `PAY${world.clock.now().toString(36).toUpperCase()}`,
    partialAVSmerchantID: "sandbox-partial",
    fullAVSmerchantID: "sandbox-full",
    isDisplayGCPaymentOption: true,
    SavedGiftCardMaxLimit: 5,
    isAppMobilePayEnabled: true,
    isWebMobilePayEnabled: true,
    isMobilePayForVIPGuestsEnabled: false,
    isWebMobilePayLoginEnforced: false,

    isWebaheadEnabled: !brand.takesReservations,
    webAheadConfig: {
      enableWebaheadPromo: false,
      webAheadPromoMessage: "Enjoy a glass of wine while you wait.",
      webaheadPromoHomeMessage: "A glass of wine while you wait?",
      estimatedWaitTimeThreshold: 60,
    },
    enableGeoFencePushNotification: true,
    dOBMandatoryonSignup: false,
    enableReservationQuestions: true,
    reservationDateInterval: 60,
    reservationDefaultTime: "7:00 PM",
    reservationMinGuest: 1,
    reservationMaxGuest: 12,
    privateDineDateInterval: 2,
    privateDineTimeInterval: 30,
    privateDinePurpose: ["Birthday", "Business", "Rehearsal dinner", "Other"].map((purpose) => ({
      purpose,
    })),
  };
}
