import { type MenuSearchItem, sortMenuSearchResults } from "./brands/menu-search-order";
import { describeOptions, type LabelledOption, labelInCart } from "./brands/option-labels";
import { type BrandRuleRow, OptionImageMode } from "./brands/rule-row";
import { BRAND_RULE_TABLE } from "./brands/rule-table";
import { t } from "./texts";
import { onNewYorkClock } from "./time-zones";

const DEFAULT_TEMPERATURE_SLIDER_NAMES = ["Temperature Choice", "Temperatures", "Steak Temp"];

interface ModifierGroup {
  isCollapsible?: boolean;
  required?: boolean;
  options?: readonly { thumbnailImage?: unknown; isSelected?: boolean }[] | null;
}

/**
 * The rules of a brand's behaviour, as in `new BrandRules(conceptCode).showPDFMenu()`. If the brand
 * has no row, or the row lacks a rule, the rule's method returns its default or undefined.
 */
export class BrandRules {
  constructor(private readonly _brand: string | null | undefined) {}

  private get row(): BrandRuleRow {
    return BRAND_RULE_TABLE[this._brand ?? ""] ?? {};
  }

  // Menu, prices and search

  pricingFormat() {
    return this.row.PRICING_FORMAT;
  }

  getIfHideCaloriefDataOnMenuList() {
    return this.row.hideCalorieDataOnMenuList;
  }

  isImageDisplayed() {
    return this.row.isImageDisplayed;
  }

  showCircularAddToCartButton() {
    return this.row.showCircularAddButton;
  }

  isMenuListingAddCTARound() {
    return this.row.isMenuListingAddCTARound;
  }

  doesSupportMenuItemNameWith3Lines() {
    return this.row.supportLongMenuNamesWithPriceAlignment;
  }

  categoryGradientBg() {
    return this.row.categoryGradientBg;
  }

  isHeaderBackgroundImage() {
    return this.row.headerImage;
  }

  showBgCoverImage() {
    return this.row.showBgCoverImage;
  }

  shouldShowFirstCategoryByDefault() {
    return this.row.shouldShowFirstCategoryByDefault;
  }

  externalWineListUrl() {
    return this.row.externalWineListUrl;
  }

  showPDFMenu() {
    return this.row.showPDFMenu;
  }

  getReoderPageAddButtonType() {
    return this.row.reorderPageAddButtonType;
  }

  showNutritionalInfo() {
    return this.row.showNutritionalInfo;
  }

  showRecommendationsInSearchModal() {
    return this.row.showRecommendationsInSearch;
  }

  brandSpecificProduct() {
    return this.row.brandSpecificProduct;
  }

  doesSupportMenuListRecommendation() {
    return this.row.DOES_SUPPORT_MENU_LIST_RECOMMENDATION;
  }

  shouldShowMenuRecommendationTab() {
    return this.row.showRecommendationsTab;
  }

  /** Returns the slug of the brand's default category on the menu, if it has one. */
  getDefaultCategoryCode(
    lunch?: { startDateTime?: Date | null; endDateTime?: Date | null } | null,
    restaurantTime?: { dateTime?: number | string | Date | null } | null,
    isOrderAhead?: boolean,
  ): string | null {
    if (this._brand === "A38" && isDuring(lunch, restaurantTime?.dateTime)) return "lunch";
    if (this._brand === "DZ" && isOrderAhead) return "appetizers";
    return this.row.defaultCategoryCode ?? null;
  }

  /** The URL of the web page that a menu category links to, if any. */
  externalLinkUrl(slug: string) {
    return this.row.EXTERNAL_LINK_SLUGS?.find((link) => link.slug === slug)?.url;
  }

  searchRestaurantsPageSize(): number {
    const size = this.row.searchRestaurantsPageSize ?? 25;
    return Number(t("restaurant.resultsPerPage", String(size))) || size;
  }

  sortMenuSearchResults<T extends MenuSearchItem>(items: T[], keyword: string): T[] {
    return sortMenuSearchResults(items, keyword, this.row.menuSearchSortingType);
  }

  // Item details

  showRequiredLabel() {
    return this.row.showRequiredLabel;
  }

  showListItemCollapsedByRequired() {
    return this.row.showListItemCollapsedByRequired;
  }

  collapseModifiersIfOptional() {
    return this.row.COLLAPSE_MODIFIERS_IF_OPTIONAL;
  }

  isTemperatureDescriptionVisible() {
    return this.row.isTemperatureDescriptionVisible;
  }

  shouldShowTemperatureSelectionDescriptionValuesFromAPI() {
    return this.row.showTemperatureSelectionDescriptionValuesFromAPI;
  }

  hideLegalDisclaimer() {
    return this.row.hideLegalDisclaimer;
  }

  hideNutritionalInfoTextOnMenuItemDetails() {
    return this.row.hideNutritionalInfoTextOnMenuItemDetails;
  }

  showBgCoverImageOnMenuDetails() {
    return this.row.showBgCoverImageOnMenuDetails;
  }

  showTwoColumns(): boolean {
    return this.row.showTwoColumns ?? true;
  }

  showListWithCarousels(): boolean {
    return this.row.showListWithCarousels ?? false;
  }

  /** Whether the options of a modifier group show their pictures. */
  showMenuImages({ options, isCollapsible }: ModifierGroup): boolean {
    if (!options?.some((option) => option.thumbnailImage)) return false;
    if (this.row.showImage === OptionImageMode.DONOT_SHOW_IMAGES) return false;
    return !(this.row.showImage === OptionImageMode.DONT_SHOW_FOR_COLLAPSED && isCollapsible);
  }

  getSelectedOptionDescription(options: readonly LabelledOption[] | null | undefined) {
    return describeOptions(options, this.row.removeOptionPrefix);
  }

  cartCustomizationName(name: string, optionType?: string | null): string {
    return labelInCart(name, optionType);
  }

  /** Removes required groups whose only option is already chosen, if the brand wants this. */
  getFilteredOutRedundantOptions<T extends ModifierGroup | null | undefined>(
    groups: readonly T[],
  ): readonly T[] {
    if (!this.row.FILTER_OUT_REDUNDANT_OPTIONS) return groups;
    return groups.filter((group) => group && !isDecided(group));
  }

  getTemperatureSelectionWarning(optionName: string): { flag: boolean; to: string } {
    const warning = this.row.temperatureSelectionWarning?.find(({ on }) => on === optionName);
    return { flag: Boolean(warning), to: warning?.to ?? "" };
  }

  isTemperatureSlider(groupName: string): boolean {
    const names = this.row.temperatureSliderText ?? DEFAULT_TEMPERATURE_SLIDER_NAMES;
    return names.includes(groupName);
  }

  // Ordering, delivery and checkout

  availableOrderTypes() {
    return this.row.availableOrderTypes;
  }

  alwaysShowOrderType() {
    return this.row.alwaysShowOrderType;
  }

  escapeBelliskLocationsFilterForLocationDropdown() {
    return this.row.escapeBelliskLocationsFilterForLocationDropdown;
  }

  mobileAppLocationListShowsInternationalLocations() {
    return this.row.mobileAppLocationListShowsInternationalLocations;
  }

  deliveryTextureBg() {
    return this.row.deliveryTextureBg;
  }

  displayComplimentaryItemsOptionsBelow() {
    return this.row.displayComplimentaryItemsOptionsBelow;
  }

  hideOrderSettingsWhenDeliveryModalIsShown() {
    return this.row.hideOrderSettingsWhenDeliveryModalIsShown;
  }

  // After the order

  hidePickupStepNumbers() {
    return this.row.hidePickupStepNumbers;
  }

  centerPickupStepsTitle() {
    return this.row.centerPickupStepsTitle;
  }

  separateOrderInstructions() {
    return this.row.separateOrderInstructions;
  }

  // Reservations, restaurant details and navigation

  bottomTabsContainReservations() {
    return this.row.bottomTabsContainReservations;
  }

  mobileAppBottomTabsMenuStackLabel() {
    return this.row.mobileAppBottomTabsMenuStackLabel;
  }

  showReservationsTopTabs() {
    return this.row.showReservationsTopTabs;
  }

  showReservationsAsPrimaryButton() {
    return this.row.showReservationsAsPrimaryButton;
  }

  reservationListTopBanner() {
    return this.row.reservationListTopBanner;
  }

  showDefaultSeatingOptionsMessage() {
    return this.row.showDefaultSeatingOptionsMessage;
  }

  showExploreRestDetailsCTA() {
    return this.row.showExploreRestDetailsCTA;
  }

  // Private dining

  isGroupDiningSupported() {
    return this.row.isGroupDiningSupported;
  }

  privateDiningURLPath() {
    return this.row.privateDiningURLPath;
  }

  isInternationalPhoneOptionEnabledForPD() {
    return this.row.showInternationalPhoneOptionForPD;
  }

  showPdBackground() {
    return this.row.showPdBackground;
  }

  restaurantsThatSupport10Guests() {
    return this.row.restaurantsThatSupport10Guests;
  }

  showAdditionalMenuForPD() {
    return this.row.showAdditionalMenuForPD;
  }

  hideSecondarySignupSources() {
    return this.row.hideSecondarySignupSources;
  }

  // Features, account, maps and pages

  isWineListAvailable() {
    return this.row.wineListAvailableBrand;
  }

  isWineLockerAvailable() {
    return this.row.wineLockerAvailableBrand;
  }

  hideBGImageOnAccountScreens() {
    return this.row.hideBGImageOnAccountScreens;
  }

  mapPinColors() {
    return this.row.mapColors;
  }

  showBackgroundBuildingImage() {
    return this.row.showBackgroundBuildingImage;
  }

  happyHourPageConfig() {
    return this.row.happyHourPageConfig;
  }

  joinsSisterClubsTogether() {
    return Boolean(this.row.joinsSisterClubsTogether);
  }

  joinEclubMobileSMSUrl() {
    return this.row.joinEclubMobileSMSUrl?.();
  }

  showCommonLoginButtonUI(): boolean {
    return this.row.showCommonLoginButtonUI ?? true;
  }
}

/** Both ends of the window count as inside. */
function isDuring(
  window: { startDateTime?: Date | null; endDateTime?: Date | null } | null | undefined,
  time: number | string | Date | null | undefined,
): boolean {
  if (!window?.startDateTime || !window.endDateTime || !time) return false;
  const instant = onNewYorkClock(time);
  return instant >= window.startDateTime.getTime() && instant <= window.endDateTime.getTime();
}

const isDecided = ({ required, options }: ModifierGroup): boolean =>
  Boolean(required && options?.length === 1 && options[0].isSelected);
