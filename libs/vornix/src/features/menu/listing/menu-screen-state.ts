import { action, observable, observableRef, runInAction } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import { persisted } from "vornix/core/persistence/persisted";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { PlatformUtil } from "vornix/core/platform-util";
import { readJson } from "vornix/foundation/guards/read-json";
import { Logger } from "vornix/foundation/logger";
import { DishRules } from "../dish-rules";
import type { OrderFacts } from "../order-facts";

/** The menu's own list, the guest picks, or what the guest has ordered before. */
export type MenuRoute = "menuListing" | "recommendations" | "reorder";

/** An item that is added without its page. */
export interface QuickAddItem {
  productId: string;
  /** Where it was added, such as "quick-add". */
  type?: string;
  isSimpleProduct?: boolean;
  isFrom?: string;
  isRecommended?: boolean;
}

const viewedKey = storageKeys.isRecommendationAlreadyViewed;

/** Where the guest is on the menu's screens, and what those have open. */
export class MenuScreenState extends DishRules {
  @observable accessor route: MenuRoute = "menuListing";
  @observable accessor currentCategoryCode: string | undefined;
  /** The category below the one in view. */
  @observable accessor nextCategoryCode: string | undefined;
  @observable accessor showMenuCategoryModal = false;

  /** What a guest wanted to add before choosing a restaurant. */
  @observableRef accessor itemSelectedForAdding:
    | { id: string; simpleproduct?: boolean }
    | undefined;
  @observableRef accessor quickAddItem: QuickAddItem | null | undefined;
  @observable accessor showQuickAddMenuCustomizationModal = false;
  /** The item whose add button shows progress. */
  @observable accessor currentAddToCartLoadingItemID: string | false | null | undefined;

  /** The lists of locations say whether a restaurant is open. */
  @observable accessor showRestStatusFlag = false;
  /** The ways of cooking that the guest has been warned of, by option id. */
  @persisted @observable accessor _tempSelectionMenuIdsMap = new Map<string, boolean>();
  /** The hint at the guest picks has been seen; until the phone has been asked, it stays away. */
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
