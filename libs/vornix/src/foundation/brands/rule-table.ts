import { ORDER_TYPES } from "../order-types";
import { happyHourPage } from "./happy-hour-page";
import {
  type BrandRuleRow,
  MenuSearchSortingType,
  OptionImageMode,
  QuantityButtonStyle,
} from "./rule-row";
import { textMessageSignUpLink } from "./text-message-link";

const everyBrand = {
  PRICING_FORMAT: "$xx.xx",
  isImageDisplayed: true,
  shouldShowFirstCategoryByDefault: true,
  reorderPageAddButtonType: QuantityButtonStyle.PLUS,
  showNutritionalInfo: true,
  searchRestaurantsPageSize: 25,
  menuSearchSortingType: MenuSearchSortingType.SORT_KEYWORD_POSITION,
  showRecommendationsInSearch: true,
  showRequiredLabel: true,
  showImage: OptionImageMode.DEFAULT,
  FILTER_OUT_REDUNDANT_OPTIONS: true,
  availableOrderTypes: [
    ORDER_TYPES.TOGO_PICKUP,
    ORDER_TYPES.GIFT_CARD,
    ORDER_TYPES.CATERING_DELIVERY,
    ORDER_TYPES.CATERING_PICKUP,
    ORDER_TYPES.ORDER_AHEAD,
  ],
  displayComplimentaryItemsOptionsBelow: true,
  mobileAppBottomTabsMenuStackLabel: "Menu",
  showDefaultSeatingOptionsMessage: true,
  showExploreRestDetailsCTA: true,
  privateDiningURLPath: "/private-dining",
  happyHourPageConfig: happyHourPage,
} satisfies BrandRuleRow;

/** The menu's happy hour category links to the happy hour page. */
const happyHourOnPage = {
  EXTERNAL_LINK_SLUGS: [{ slug: "happy-hour", url: "/happy-hour" }],
} satisfies BrandRuleRow;

const fineDining = {
  ...everyBrand,
  hideCalorieDataOnMenuList: true,
  showPDFMenu: true,
  availableOrderTypes: [ORDER_TYPES.TOGO_PICKUP, ORDER_TYPES.GIFT_CARD],
  escapeBelliskLocationsFilterForLocationDropdown: true,
  separateOrderInstructions: true,
  showReservationsTopTabs: true,
  showReservationsAsPrimaryButton: true,
  showInternationalPhoneOptionForPD: true,
  showPdBackground: true,
  hideBGImageOnAccountScreens: true,
  joinsSisterClubsTogether: true,
} satisfies BrandRuleRow;

/** Rules for choosing how a steak is cooked. */
const steaks = {
  isTemperatureDescriptionVisible: true,
  temperatureSelectionWarning: [{ on: "Well Done", to: "Medium Well" }],
} satisfies BrandRuleRow;

const mapColors = (mapPin: string, myLocationPin: string) => ({
  mapPin,
  myLocationPin,
  containerBg: "#F5F5F5",
});

const pennafor: BrandRuleRow = {
  ...everyBrand,
  brandSpecificProduct: "breadsticks",
  supportLongMenuNamesWithPriceAlignment: true,
  mobileAppLocationListShowsInternationalLocations: true,
  showBackgroundBuildingImage: true,
  mapColors: mapColors("A2402A", "512015"),
};

/**
 * The brands' rules by concept code. Turn the wine list and the wine locker on together. A brand
 * with `bottomTabsContainReservations` needs both: its search for restaurants is in `wineRoutes`.
 */
export const BRAND_RULE_TABLE: Readonly<Record<string, BrandRuleRow | undefined>> = {
  PQ: pennafor,
  PQC: { ...pennafor, joinsSisterClubsTogether: true },
  DZ: {
    ...everyBrand,
    // Lets the menu open on the appetizers for a dine-in order.
    shouldShowFirstCategoryByDefault: false,
    headerImage: true,
    deliveryTextureBg: true,
    centerPickupStepsTitle: true,
    showListItemCollapsedByRequired: true,
    COLLAPSE_MODIFIERS_IF_OPTIONAL: true,
    showImage: OptionImageMode.DONT_SHOW_FOR_COLLAPSED,
    joinEclubMobileSMSUrl: textMessageSignUpLink,
    mapColors: mapColors("782434", "3C121A"),
  },
  FW: {
    ...everyBrand,
    ...steaks,
    brandSpecificProduct: "rolls",
    hidePickupStepNumbers: true,
    reorderPageAddButtonType: QuantityButtonStyle.TEXT,
    mapColors: mapColors("C16436", "60321B"),
  },
  MQ: {
    ...everyBrand,
    ...happyHourOnPage,
    ...steaks,
    showCircularAddButton: true,
    isMenuListingAddCTARound: true,
    reorderPageAddButtonType: QuantityButtonStyle.ROUND,
    mapColors: mapColors("A1784D", "503C27"),
  },
  QN: {
    ...fineDining,
    bottomTabsContainReservations: true,
    externalWineListUrl: { slug: "wine", url: "/wine-list" },
    wineListAvailableBrand: true,
    wineLockerAvailableBrand: true,
    hideSecondarySignupSources: true,
    restaurantsThatSupport10Guests: ["5001"],
    showAdditionalMenuForPD: ["5001"],
    mapColors: mapColors("86714D", "433827"),
  },
  A38: {
    ...everyBrand,
    ...happyHourOnPage,
    PRICING_FORMAT: "a38",
    // Lets the menu open on the lunch dishes at lunchtime.
    shouldShowFirstCategoryByDefault: false,
    showReservationsTopTabs: true,
    isGroupDiningSupported: true,
    privateDiningURLPath: "/group-dining",
    mapColors: mapColors("73994A", "394D25"),
  },
  UZ: {
    ...fineDining,
    ...steaks,
    reservationListTopBanner: true,
    privateDiningURLPath: "/private-events",
    hideSecondarySignupSources: true,
    mapColors: mapColors("485062", "242831"),
  },
  NQ: {
    ...everyBrand,
    ...happyHourOnPage,
    showBgCoverImage: true,
    showBgCoverImageOnMenuDetails: true,
    showCircularAddButton: true,
    reorderPageAddButtonType: QuantityButtonStyle.ROUND,
    mapColors: mapColors("8F278A", "481445"),
  },
  IW: { ...fineDining, mapColors: mapColors("6F644F", "383228") },
  JX: {
    ...everyBrand,
    menuSearchSortingType: MenuSearchSortingType.SORT_NATURAL,
    mapColors: mapColors("BE2F37", "8C1319"),
  },
  WJ: { ...everyBrand, ...steaks, mapColors: mapColors("E50019", "83000E") },
};
