import { action, actionBound, observable, observableRef, observableShallow } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import { DishRules } from "../dish-rules";
import type { DecodedMenuItem } from "../listing/decoded-menu";
import type { MenuItemDetail } from "./menu-item-detail";

/** The state of a page or sheet on which the guest customizes a dish. */
export abstract class ItemPage extends DishRules {
  // The dish. Its tree has observable selections of its own, so here only the reference is
  // observed.
  @observableRef accessor _menuItemDetail: MenuItemDetail | null = null;
  @observableRef accessor _recommendationsList: readonly { id: string }[] | null = null;
  @observableRef accessor _menulists: readonly DecodedMenuItem[] | null = null;
  @observableRef accessor _menulistMap: ReadonlyMap<string, DecodedMenuItem> = new Map();
  @observableRef accessor _category: unknown = null;
  @observable accessor _selectedItemSlug: string | null = null;
  @observable accessor _isFromRecommended = false;
  @observable accessor _editMenuId: string | null = null;

  // The guest's input
  @observable accessor _quantity = 1;
  @observable accessor _label = "";
  @observable accessor _specialInstructions = "";
  @observable accessor _isItemCourseSwitched = false;

  // The page
  @observable accessor _showNutritionalInfo = false;
  @observable accessor _showValidations = false;
  @observable accessor _upperSectionHeight = 0;
  @observable accessor _isScrollEnabledFlag = true;
  @observable accessor _isMenuItemLoading = false;
  /** The positions of the top-level groups, by id: offsets in the app, elements on the site. */
  @observableShallow accessor _configPropertyRefs = new Map<string, unknown>();

  get selectedMenuItemDetail() {
    return this._menuItemDetail;
  }

  /**
   * Sets the dish. A different dish clears the recommendations, and the guest's instructions and
   * choice of a course.
   */
  @action setMenuItemDetailData(tree: MenuItemDetail) {
    if (this._menuItemDetail && this._menuItemDetail.id !== tree.id) {
      this._specialInstructions = "";
      this._isItemCourseSwitched = false;
      this._recommendationsList = null;
    }
    this._menuItemDetail = tree;
  }

  @action setRecommendationData(list: readonly { id: string }[] | null) {
    this._recommendationsList = list;
  }

  get menuListItems() {
    return this._menulists ?? [];
  }

  get menulistMap() {
    return this._menulistMap;
  }

  @action setMenuListData(items: readonly DecodedMenuItem[] | null) {
    this._menulists = items;
    this._menulistMap = new Map(Array.isArray(items) ? items.map((item) => [item.id, item]) : []);
  }

  get category() {
    return this._category;
  }

  @action setCategoryData(category: unknown) {
    this._category = category;
  }

  get selectedItemSlug() {
    return this._selectedItemSlug;
  }

  @actionWrite set selectedItemSlug(slug: string | null) {
    this._selectedItemSlug = slug;
  }

  get isFromRecommended() {
    return this._isFromRecommended;
  }

  @actionBound setIsFromRecommended(isFromRecommended: boolean) {
    this._isFromRecommended = isFromRecommended;
  }

  /** The id of the cart row that is being edited. */
  get editMenuId() {
    return this._editMenuId;
  }

  @action setEditMenuId(id: string | null) {
    this._editMenuId = id;
  }

  get sessionDetails() {
    return this.facts.session;
  }

  get unavailableItemsList() {
    return this.facts.unavailableItems;
  }

  setOrderTypeValue(order: { orderType?: number | null } | null | undefined) {
    this.facts.cartOrderType = order?.orderType;
  }

  get enableItemLevelInstruction() {
    return this.facts.takesItemInstructions;
  }

  set enableItemLevelInstruction(isEnabled: boolean) {
    this.facts.takesItemInstructions = isEnabled;
  }

  get quantity() {
    return this._quantity;
  }

  @actionWrite set quantity(quantity: number) {
    this._quantity = quantity;
  }

  /** The name of the guest who gets the dish. */
  get label() {
    return this._label;
  }

  @actionWrite set label(name: string) {
    this._label = name;
  }

  get specialInstructions() {
    return this._specialInstructions;
  }

  @actionWrite set specialInstructions(text: string) {
    this._specialInstructions = text;
  }

  get isItemCourseSwitched() {
    return this._isItemCourseSwitched;
  }

  @action setIsItemCourseSwitched(isSwitched: boolean) {
    this._isItemCourseSwitched = isSwitched;
  }

  get showNutritionalInfo() {
    return this._showNutritionalInfo;
  }

  @actionBound setShowNutritionalInfo(isShown: boolean) {
    this._showNutritionalInfo = isShown;
  }

  /** Set to reveal the first missing choice: expands its groups and scrolls to it. */
  get showValidations() {
    return this._showValidations;
  }

  @action setShowValidations(isShown: boolean) {
    this._showValidations = isShown;
  }

  get upperSectionHeight() {
    return this._upperSectionHeight;
  }

  @action setUpperSectionHeight(height: number) {
    this._upperSectionHeight = height;
  }

  /** False while the guest drags a slider on the page. */
  get isScrollEnabledFlag() {
    return this._isScrollEnabledFlag;
  }

  @action setIsScrollEnabledFlag(isEnabled: boolean) {
    this._isScrollEnabledFlag = isEnabled;
  }

  get isMenuItemLoading() {
    return this._isMenuItemLoading;
  }

  @action setIsMenuItemLoading(isLoading: boolean) {
    this._isMenuItemLoading = isLoading;
  }

  get configPropertyRefs() {
    return this._configPropertyRefs;
  }

  @actionBound setConfigPropertyRefs(propertyId: string, position: unknown) {
    this._configPropertyRefs.set(propertyId, position);
  }

  @actionBound clearConfigPropertyRefs() {
    this._configPropertyRefs.clear();
  }
}
