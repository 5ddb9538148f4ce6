import type { OrderTypeNumber } from "../order-types";
import type { PricingFormat } from "../prices";
import type { HappyHourSection } from "./happy-hour-page";

export enum MenuSearchSortingType {
  SORT_TITLE_ALPHABETICALLY = 0,
  /** Keeps the menu's order. */
  SORT_NATURAL = 1,
  SORT_KEYWORD_POSITION = 2,
}

/** When the options of a modifier group show their pictures. */
export enum OptionImageMode {
  DEFAULT = 0,
  DONOT_SHOW_IMAGES = 1,
  DONT_SHOW_FOR_COLLAPSED = 2,
}

export const QuantityButtonStyle = { PLUS: "PLUS", TEXT: "TEXT", ROUND: "ROUND" } as const;
export type QuantityButtonStyle = keyof typeof QuantityButtonStyle;

/** A web page that the menu category with this slug links to. */
export interface CategoryLink {
  slug: string;
  url: string;
}

/** The rules of one brand. `BrandRules` returns them, with defaults for some that are missing. */
export interface BrandRuleRow {
  // Menu, prices and search
  PRICING_FORMAT?: PricingFormat;
  hideCalorieDataOnMenuList?: boolean;
  isImageDisplayed?: boolean;
  showCircularAddButton?: boolean;
  isMenuListingAddCTARound?: boolean;
  supportLongMenuNamesWithPriceAlignment?: boolean;
  categoryGradientBg?: boolean;
  headerImage?: boolean;
  showBgCoverImage?: boolean;
  defaultCategoryCode?: string;
  shouldShowFirstCategoryByDefault?: boolean;
  EXTERNAL_LINK_SLUGS?: readonly CategoryLink[];
  externalWineListUrl?: CategoryLink;
  showPDFMenu?: boolean;
  reorderPageAddButtonType?: QuantityButtonStyle;
  showNutritionalInfo?: boolean;
  searchRestaurantsPageSize?: number;
  menuSearchSortingType?: MenuSearchSortingType;
  showRecommendationsInSearch?: boolean;
  /** The name of the brand's bread, in the plural. */
  brandSpecificProduct?: string;
  DOES_SUPPORT_MENU_LIST_RECOMMENDATION?: boolean;
  showRecommendationsTab?: boolean;

  // Item details and configuration
  showTwoColumns?: boolean;
  showRequiredLabel?: boolean;
  showListItemCollapsedByRequired?: boolean;
  COLLAPSE_MODIFIERS_IF_OPTIONAL?: boolean;
  showImage?: OptionImageMode;
  removeOptionPrefix?: string;
  /** Leaves out required groups whose only option is already chosen. */
  FILTER_OUT_REDUNDANT_OPTIONS?: boolean;
  isTemperatureDescriptionVisible?: boolean;
  showTemperatureSelectionDescriptionValuesFromAPI?: boolean;
  /** The kitchen suggests the temperature `to` instead of `on`. */
  temperatureSelectionWarning?: readonly { on: string; to: string }[];
  temperatureSliderText?: readonly string[];
  hideLegalDisclaimer?: boolean;
  hideNutritionalInfoTextOnMenuItemDetails?: boolean;
  showBgCoverImageOnMenuDetails?: boolean;
  showListWithCarousels?: boolean;

  // Ordering, delivery and checkout
  availableOrderTypes?: readonly OrderTypeNumber[];
  alwaysShowOrderType?: boolean;
  escapeBelliskLocationsFilterForLocationDropdown?: boolean;
  mobileAppLocationListShowsInternationalLocations?: boolean;
  deliveryTextureBg?: boolean;
  displayComplimentaryItemsOptionsBelow?: boolean;
  hideOrderSettingsWhenDeliveryModalIsShown?: boolean;

  // After the order
  hidePickupStepNumbers?: boolean;
  centerPickupStepsTitle?: boolean;
  /** In narrow windows, shows a divider above the order's special instructions. */
  separateOrderInstructions?: boolean;

  // Reservations, restaurant details and navigation
  bottomTabsContainReservations?: boolean;
  mobileAppBottomTabsMenuStackLabel?: string;
  showReservationsTopTabs?: boolean;
  showReservationsAsPrimaryButton?: boolean;
  reservationListTopBanner?: boolean;
  showDefaultSeatingOptionsMessage?: boolean;
  showExploreRestDetailsCTA?: boolean;

  // Private dining
  isGroupDiningSupported?: boolean;
  privateDiningURLPath?: string;
  showInternationalPhoneOptionForPD?: boolean;
  showPdBackground?: boolean;
  restaurantsThatSupport10Guests?: readonly string[];
  showAdditionalMenuForPD?: readonly string[];
  hideSecondarySignupSources?: boolean;

  // Features, account, maps and pages
  wineListAvailableBrand?: boolean;
  wineLockerAvailableBrand?: boolean;
  hideBGImageOnAccountScreens?: boolean;
  /** The pins' colours have no "#", because they become part of a URL. */
  mapColors?: { mapPin: string; myLocationPin: string; containerBg: string };
  showBackgroundBuildingImage?: boolean;
  /** The eClub's form has a single checkbox for the clubs of the sister brands. */
  joinsSisterClubsTogether?: boolean;
  /** Returns the link for joining the eClub by text message. */
  joinEclubMobileSMSUrl?: () => string | undefined;
  happyHourPageConfig?: readonly HappyHourSection[];
  showCommonLoginButtonUI?: boolean;
}
