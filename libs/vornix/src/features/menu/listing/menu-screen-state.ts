import { action, observable, observableRef, runInAction } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import { persisted } from "vornix/core/persistence/persisted";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import { readJson } from "vornix/foundation/guards/read-json";
import { Logger } from "vornix/foundation/logger";
import { DishRules } from "../dish-rules";
import type { OrderFacts } from "../order-facts";

/** The pages of the menu: all dishes, the guest picks, and past orders. */
export type MenuRoute = "menuListing" | "recommendations" | "reorder";

/** The dish that the guest last wanted to add. */
export interface QuickAddItem {
  productId: string;
  /** "menu-details" if the guest added the dish on its page. */
  type?: string;
  isSimpleProduct?: boolean;
  isFrom?: string;
  isRecommended?: boolean;
}

const viewedKey = storageKeys.isRecommendationAlreadyViewed;

/** The state of the menu's screens, such as the current category and open dialogs. */
export class MenuScreenState extends DishRules {
  @observable accessor route: MenuRoute = "menuListing";
  @observable accessor currentCategoryCode: string | undefined;
  @observable accessor nextCategoryCode: string | undefined;
  @observable accessor showMenuCategoryModal = false;

  /** On the site, the dish to add once a restaurant is chosen. */
  @observableRef accessor itemSelectedForAdding:
    | { id: string; simpleproduct?: boolean }
    | undefined;
  @observableRef accessor quickAddItem: QuickAddItem | null | undefined;
  @observable accessor showQuickAddMenuCustomizationModal = false;
  /** The id of the dish whose add button shows a spinner. */
  @observable accessor currentAddToCartLoadingItemID: string | false | null | undefined;

  /** Whether the restaurant search is for joining a waitlist. */
  @observable accessor showRestStatusFlag = false;
  /** The ids of the temperature options about which the guest has been warned. */
  @persisted @observable accessor _tempSelectionMenuIdsMap = new Map<string, boolean>();
  /**
   * Whether the guest has viewed the hint about guest picks. True until the stored flag has loaded.
   */
  @observable accessor isRecommendationAlreadyViewed = true;

  constructor(
    readonly platformUtil: PlatformUtil,
    facts?: OrderFacts,
  ) {
    super(facts);
  }

  @action setRoute(route: MenuRoute) {
    this.route = route;
  }

  @action setItemSelectedForAdding(item?: { id: string; simpleproduct?: boolean }) {
    this.itemSelectedForAdding = item;
  }

  @action setQuickAddItemData(item?: QuickAddItem | null) {
    this.quickAddItem = item;
  }

  @action toggleShowQuickAddMenuCustomizationModal(isOpen?: boolean) {
    this.showQuickAddMenuCustomizationModal = Boolean(isOpen);
  }

  @action setCurrentAddToCartLoadingItemID(id?: string | false | null) {
    this.currentAddToCartLoadingItemID = id;
  }

  @actionWrite set tempSelectionMenuIdsMap({ key, value }: { key: string; value: boolean }) {
    this._tempSelectionMenuIdsMap.set(key, value);
  }

  @action setIsRecommendationAlreadyViewed(isViewed: boolean) {
    this.isRecommendationAlreadyViewed = isViewed;
    this.platformUtil.saveInLocalStorage(viewedKey, String(isViewed)).catch(Logger.log);
  }

  async getIsRecommendationAlreadyViewed() {
    const stored = await this.platformUtil.getFromLocalStorage(viewedKey);
    runInAction(() => {
      this.isRecommendationAlreadyViewed = readJson(stored, isBoolean) ?? false;
    });
  }
}

const isBoolean = (value: unknown): value is boolean => typeof value === "boolean";
