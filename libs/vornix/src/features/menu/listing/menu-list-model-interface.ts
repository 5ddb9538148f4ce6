/*
 * Lists what pages may read from the menu list's model and how they feed it. Data enters through
 * the setters as the API delivers it or already decoded, and the `readonly` members are results
 * that pages can't assign. Many setters accept null or undefined, so a page can pass on a response
 * that hasn't arrived. The members for prices, brand rules and settings correspond to
 * `MenuDisplayRules`, where their fallbacks are decided.
 */
import type { AppAttributes, HeroMedia } from "vornix/api/types/app-attributes";
import type { Favorites, Menu, UnavailableItemsData } from "vornix/api/types/menu-types";
import type { RestaurantDay } from "vornix/api/types/restaurant-types";
import type { PickupTimes, TimedMeal } from "vornix/api/types/times-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { CategoryLink } from "vornix/foundation/brands/rule-row";
import type { MenuSituation } from "./decode-menu-item";
import type { DecodedMenuCategory, DecodedMenuItem } from "./decoded-menu";
import type { MenuRoute, QuickAddItem } from "./menu-screen-state";

/** The group's own pages use these members. */
export interface MenuListModelInterface {
  route: MenuRoute;
  currentCategoryCode: string | undefined;
  nextCategoryCode: string | undefined;
  showMenuCategoryModal: boolean;
  itemSelectedForAdding: { id: string; simpleproduct?: boolean } | undefined;
  /**
   * Can be null as well as undefined, so test for both when asking whether there is a dish.
   */
  quickAddItem: QuickAddItem | null | undefined;
  showQuickAddMenuCustomizationModal: boolean;
  /**
   * Besides an id this can be `false`, null or undefined. Compare it with the id of a dish rather
   * than checking for one particular empty value.
   */
  currentAddToCartLoadingItemID: string | false | null | undefined;
  showRestStatusFlag: boolean;
  isRecommendationAlreadyViewed: boolean;
  setRoute: (route: MenuRoute) => void;
  setItemSelectedForAdding: (item?: { id: string; simpleproduct?: boolean }) => void;
  setQuickAddItemData: (item?: QuickAddItem | null) => void;
  toggleShowQuickAddMenuCustomizationModal: (isOpen?: boolean) => void;
  setCurrentAddToCartLoadingItemID: (id?: string | false | null) => void;
  /**
   * Holds a single pair, not a dictionary: `value` belongs to the one `key` stored beside it.
   */
  tempSelectionMenuIdsMap: { key: string; value: boolean };
  setIsRecommendationAlreadyViewed: (isViewed: boolean) => void;
  /**
   * The promise carries no value, so the answer can't be taken from it.
   */
  getIsRecommendationAlreadyViewed: () => Promise<void>;
  readonly isEmergencyShutOff: boolean;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  /**
   * Has the same effect as `setAppAttributesData`, to which it passes its argument.
   */
  setAttributes: (attributes?: AppAttributes | null) => void;
  setSessionDetails: (details?: SessionDetails | null) => void;

  // Prices
  formatPrice: (amount: number) => string;
  /**
   * Undefined for a missing price and for the number 0, so a page needs to cope with having no
   * text to show.
   */
  showFormattedPrice: (price: number | string | null | undefined) => string | undefined;
  /**
   * Promises a string even for null or undefined, unlike `showFormattedPrice`.
   */
  showFormattedPriceForOrderHistory: (price: number | string | null | undefined) => string;

  // Brand rules
  readonly isHeaderBackgroundImage: boolean | undefined;
  /**
   * Here and in the rules below, undefined is possible besides `false`. A comparison with `===
   * false` would miss it.
   */
  readonly doesSupportMenuListRecommendation: boolean | undefined;
  readonly shouldDisplayMenuRecommendationsTab: boolean | undefined;
  readonly hideCalorieOnMenuList: boolean | undefined;
  readonly showCircularAddToCartButton: boolean | undefined;
  readonly categoryGradientBg: boolean | undefined;
  readonly isImageDisplayed: boolean | undefined;
  readonly showBgCoverImage: boolean | undefined;
  readonly showBgCoverImageOnMenuDetails: boolean | undefined;
  readonly showPDFMenu: boolean | undefined;
  /**
   * Pages need a default of their own, since undefined is a possible answer.
   */
  readonly reorderPageAddButtonType: "PLUS" | "TEXT" | "ROUND" | undefined;
  readonly isMenuItemNameThreeLines: boolean | undefined;
  readonly isMenuListingAddCTARound: boolean | undefined;
  readonly showNutritionalInfo: boolean | undefined;
  readonly mobileAppLocationListShowsInternationalLocations: boolean | undefined;
  readonly bottomTabsContainReservations: boolean | undefined;
  readonly mobileAppBottomTabsMenuStackLabel: string | undefined;
  readonly externalWineListUrl: CategoryLink | undefined;
  checkTempSliderWarningOptions: (choice: string) => { flag: boolean; to: string };

  // Settings and session
  readonly searchRestaurantsPageSize: number;
  /**
   * Already true before the attributes are set, so a page may switch away from the grid once they
   * arrive.
   */
  readonly isGridView: boolean;
  readonly showCategoryHeroImages: boolean;
  readonly isDefaultMenuSupported: boolean;
  readonly showCalorieDetailsInMenuList: boolean;
  /**
   * Is 100 while the session is missing or has no threshold.
   */
  readonly maxQuantityThreshold: number;
  readonly enableMenuItemsSmartRec: boolean;
  readonly enableMenuDetailsSmartRec: boolean;
  readonly enableShoppingCartSmartRec: boolean;
  readonly enableMenuGridSmartRec: boolean;
  readonly isShowCategoryDescription: boolean;
  readonly showPDFMenuDesktop: boolean;
  readonly isGlobalBannerMessageVisible: boolean;
  /**
   * Both lists come together, so one check of the object covers the desktop and the mobile media.
   */
  readonly heroMedias:
    | { heroMedia: readonly HeroMedia[]; mobileHeroMedia: readonly HeroMedia[] }
    | undefined;

  // Data
  categories: DecodedMenuCategory[];
  /**
   * Has the form that `describeHappyHours` accepts, including null and undefined.
   */
  restaurantHourList: RestaurantDay[] | null | undefined;
  isLoggedIn: boolean;
  favorites: Favorites["favorites"][number][];
  PdfMenuURL: string | null | undefined;

  // The menu
  setMenuDetailData: (menu?: Menu | null) => void;
  updateMenuItemsAvailabity: () => void;
  /**
   * Takes categories that are already decoded, whereas `setMenuDetailData` takes the menu in the
   * form of the API.
   */
  setCategories: (categories: DecodedMenuCategory[]) => void;
  readonly menuListData: { categories: DecodedMenuCategory[] };
  readonly menulistItems: DecodedMenuItem[];
  /**
   * Uses null for a missing category, while `currentCategoryCode` uses undefined.
   */
  readonly defaultCategoryCode: string | null;
  /**
   * One text, although `describeHappyHours` returns a list of lines.
   */
  readonly happyHourDescription: string;

  // The order
  setOrderTypeValue: (orderType?: number | null) => void;
  setReturantId: (id?: string | number | null) => void;
  setUnavailableItemsData: (items?: UnavailableItemsData | null) => void;
  /**
   * Borrows the type from `MenuSituation`, so a slot fits the decoding of dishes as it is. A slot
   * may itself lack a start time.
   */
  setPickupTimeData: (slot?: MenuSituation["pickupTime"]) => void;
  setLunchSlotsAndCurrentTime: (
    lunch?: TimedMeal | null,
    restaurantTime?: PickupTimes["currentTime"],
  ) => void;
  /**
   * While this is undefined, `decodeMenu` treats an order with that type like one for takeaway and
   * leaves out "DINEIN_ONLY" dishes.
   */
  readonly orderType: number | undefined;
  readonly isDineinOrder: boolean;
  readonly isTogoDeliveryOrder: boolean;
  readonly isDeliveryFlowEnabled: boolean;
  /**
   * Fits `soldOutIds` in `MenuSituation`. Its only value is `true`, so an available dish is marked
   * by having no entry, not by `false`.
   */
  readonly unavailableProducts: Record<string, true>;
  /**
   * Given to `decodeMenuItem`, this blanks `displayPrice` only. The numeric `price` of a dish
   * stays filled, so pages that print it must check this flag themselves.
   */
  readonly isPriceHidden: boolean;

  // Favorites and recommendations
  setUserLoggedInData: (isLoggedIn?: boolean | null) => void;
  setFavorites: (favorites: Favorites["favorites"][number][]) => void;
  setFavorite: (favorite: Favorites["favorites"][number]) => void;
  /**
   * Needs only objects with an id, while the lists of recommendations below contain whole decoded
   * dishes.
   */
  setRecommendationData: (recommendations?: readonly { id: string }[] | null) => void;
  setCheckoutSmartRecommendationList: (recommendations?: readonly { id: string }[] | null) => void;
  /**
   * Expects plain strings in `productList`, not objects with an id as the two setters above do.
   */
  setFrequentlyOrderItemData: (items?: { productList?: string[] } | null) => void;
  setPdfMenuUrl: (url?: string | null) => void;
  readonly recommendations: DecodedMenuItem[];
  readonly checkoutsmartrecommendations: DecodedMenuItem[];
  readonly frequentlyOrderedItems: DecodedMenuItem[];
  /**
   * Takes the id alone, so it can be asked about a dish for which no decoded record is at hand.
   */
  isItemSuggested: (id: string) => boolean;
}
