/*
 * Answers what the menu screens should show by combining the brand's rules, the app's settings and
 * the guest's session. All three are reached through the inherited `facts`, so the computed values
 * follow when the attributes or the session are replaced. Prices also depend on the brand, whose
 * format is looked up for each amount. Each source can be missing, and the getters must give a
 * usable answer before the data arrives.
 */
import { action, computed } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { BrandRules } from "vornix/foundation/brand-rules";
import { toFloat } from "vornix/foundation/conversions";
import { formatPriceOC } from "vornix/foundation/prices";
import { isSwitchedOn } from "vornix/foundation/switches";
import { defaultMenuNumber } from "../default-menu";
import { areImagesSupported } from "./menu-images";
import { rewritePrice, writePrice } from "./menu-prices";
import { MenuScreenState } from "./menu-screen-state";

/** The rules for what the menu's screens show, such as prices, pictures and buttons. */
export class MenuDisplayRules extends MenuScreenState {
  /** Nothing sets this yet. */
  readonly isEmergencyShutOff = false;

  /**
   * Passes on to the inherited setter, so both names have the same effect.
   */
  setAttributes(attributes?: AppAttributes | null) {
    this.setAppAttributesData(attributes);
  }

  /**
   * Falls back to an empty object, so the getters below read undefined settings instead of failing
   * while the attributes are missing.
   */
  @computed protected get configs(): Partial<AppAttributes["configs"]> {
    return this.facts.appAttributes?.configs ?? {};
  }

  /**
   * Built anew only when the code changes, as long as something observes it. Before the attributes
   * arrive the code is undefined, and the prices then still get a usual format such as "$0.13".
   */
  @computed protected get brandRules() {
    return new BrandRules(this.facts.appAttributes?.currentConceptCode);
  }

  // Prices

  /** An action, so that MobX doesn't track the brand for each price of a long list. */
  @action formatPrice(amount: number): string {
    return writePrice(amount, this.brandRules.pricingFormat());
  }

  @action showFormattedPrice(price: number | string | null | undefined): string | undefined {
    // Leaves out 0, NaN, null and the empty string. The text "0.00" isn't empty, so it passes and
    // is written as "$0.00".
    if (!price) return undefined;
    if (typeof price === "number") return this.formatPrice(price);
    return rewritePrice(price, this.brandRules.pricingFormat());
  }

  showFormattedPriceForOrderHistory(price: number | string | null | undefined): string {
    // Texts are converted to numbers first, so their original decimals are lost: "12.50" becomes
    // "$12.5" when no brand is known. Unlike `showFormattedPrice`, this also returns a string for
    // a missing price.
    const amount = typeof price === "string" ? toFloat(price) : price;
    return formatPriceOC(amount, this.brandRules.pricingFormat());
  }

  // Brand rules

  @computed get isHeaderBackgroundImage() {
    return this.brandRules.isHeaderBackgroundImage();
  }

  get doesSupportMenuListRecommendation() {
    return this.brandRules.doesSupportMenuListRecommendation();
  }

  get shouldDisplayMenuRecommendationsTab() {
    return this.brandRules.shouldShowMenuRecommendationTab();
  }

  @computed get hideCalorieOnMenuList() {
    return this.brandRules.getIfHideCaloriefDataOnMenuList();
  }

  /**
   * Uses `conceptRules`, which reads `concept.conceptCode`, not the `currentConceptCode` behind
   * `brandRules`. The two come from different fields, so exchanging them can change the result.
   */
  @computed get showCircularAddToCartButton() {
    return this.conceptRules.showCircularAddToCartButton();
  }

  @computed get categoryGradientBg() {
    return this.conceptRules.categoryGradientBg();
  }

  @computed get isImageDisplayed() {
    return this.brandRules.isImageDisplayed();
  }

  @computed get showBgCoverImage() {
    return this.brandRules.showBgCoverImage();
  }

  @computed get showBgCoverImageOnMenuDetails() {
    return this.brandRules.showBgCoverImageOnMenuDetails();
  }

  @computed get showPDFMenu() {
    return this.brandRules.showPDFMenu();
  }

  @computed get reorderPageAddButtonType() {
    return this.brandRules.getReoderPageAddButtonType();
  }

  @computed get isMenuItemNameThreeLines() {
    return this.brandRules.doesSupportMenuItemNameWith3Lines();
  }

  @computed get isMenuListingAddCTARound() {
    return this.brandRules.isMenuListingAddCTARound();
  }

  @computed get showNutritionalInfo() {
    return this.brandRules.showNutritionalInfo();
  }

  @computed get mobileAppLocationListShowsInternationalLocations() {
    return this.brandRules.mobileAppLocationListShowsInternationalLocations();
  }

  @computed get bottomTabsContainReservations() {
    return this.brandRules.bottomTabsContainReservations();
  }

  @computed get mobileAppBottomTabsMenuStackLabel() {
    return this.brandRules.mobileAppBottomTabsMenuStackLabel();
  }

  @computed get externalWineListUrl() {
    return this.brandRules.externalWineListUrl();
  }

  /**
   * A method because the answer depends on the guest's choice, so it is worked out at each call
   * and isn't cached.
   */
  checkTempSliderWarningOptions(choice: string) {
    return this.brandRules.getTemperatureSelectionWarning(choice);
  }

  // Settings and session

  /** Not a `@computed`, because it can come from the texts, which aren't observable. */
  get searchRestaurantsPageSize(): number {
    // With `||`, a setting that is missing, not numeric or 0 gives way to the brand's page size.
    // The text "20" gives 20, while "0" and "many" fall back.
    return (
      Number(this.configs.restaurant?.resultsPerPage) || this.brandRules.searchRestaurantsPageSize()
    );
  }

  /**
   * True while the attributes are missing, because a missing picture setting counts as support for
   * pictures.
   */
  @computed get isGridView() {
    return areImagesSupported(this.facts.appAttributes);
  }

  @computed get showCategoryHeroImages() {
    return isSwitchedOn(this.configs.displayCatHeroImage);
  }

  /** Whether the menu can be browsed before a restaurant is chosen. */
  @computed get isDefaultMenuSupported() {
    // Any default menu number other than an empty or zero value counts as support. The number
    // itself isn't exposed here.
    return Boolean(defaultMenuNumber(this.configs));
  }

  @computed get showCalorieDetailsInMenuList() {
    // The setting that hides calories wins over the session. Without a session or an order context
    // the calories stay hidden too.
    const isHidden = isSwitchedOn(this.configs.hideCaloriesInMenuList);
    return !isHidden && Boolean(this.facts.session?.orderContext?.showCalories);
  }

  @computed get maxQuantityThreshold() {
    // A threshold of 0 also becomes 100, since `||` replaces every falsy value.
    return this.facts.session?.maxQuantityThreshold || 100;
  }

  @computed get enableMenuItemsSmartRec() {
    return isSwitchedOn(this.configs.enableMenuItemsSmartRec);
  }

  @computed get enableMenuDetailsSmartRec() {
    return isSwitchedOn(this.configs.enableMenuDetailsSmartRec);
  }

  @computed get enableShoppingCartSmartRec() {
    return isSwitchedOn(this.configs.enableShoppingCartSmartRec);
  }

  @computed get enableMenuGridSmartRec() {
    return isSwitchedOn(this.configs.enableMenuGridSmartRec);
  }

  @computed get isShowCategoryDescription() {
    return isSwitchedOn(this.configs.displaySubcategoryDescription);
  }

  @computed get showPDFMenuDesktop() {
    return isSwitchedOn(this.configs.showPDFMenuDesktop);
  }

  @computed get isGlobalBannerMessageVisible() {
    return Boolean(this.facts.session?.globalBannerMessage);
  }

  @computed get heroMedias() {
    const { heroMedia, mobileHeroMedia } = this.facts.appAttributes ?? {};
    // Gives both lists or nothing: if only the desktop or only the mobile media exist, the result
    // is undefined. Empty lists count as present.
    return heroMedia && mobileHeroMedia ? { heroMedia, mobileHeroMedia } : undefined;
  }

  /**
   * Kept apart from `brandRules` because it follows the code in the nested `concept`. It too is
   * created without a code until the attributes arrive.
   */
  @computed private get conceptRules() {
    return new BrandRules(this.facts.appAttributes?.concept?.conceptCode);
  }
}
