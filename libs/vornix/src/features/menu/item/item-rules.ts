import { computed } from "mobx";
import { ITEM_COURSE } from "vornix/api/types/cart-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { decodeIsAlcohol } from "vornix/foundation/ordering/alcohol";
import { decodeIsAdvanceOrderingProduct } from "vornix/foundation/ordering/item-availability";
import { standInImage } from "../listing/menu-images";
import { containsId } from "./contains-id";
import { readIndicatorSettings } from "./indicators";
import { ItemPage } from "./item-page";

const DEFAULT_INSTRUCTIONS_LENGTH = 50;

/** The rules for what can be ordered and what a dish's page shows. */
export abstract class ItemRules extends ItemPage {
  protected get configs() {
    return this.facts.appAttributes?.configs;
  }

  protected get brandRules() {
    return new BrandRules(this.facts.appAttributes?.currentConceptCode);
  }

  private get conceptRules() {
    return new BrandRules(this.facts.appAttributes?.concept?.conceptCode);
  }

  // The order

  /** Whether the guest orders ahead for a meal at the restaurant. */
  get isDIPO() {
    return this.orderType === ORDER_TYPES.ORDER_AHEAD;
  }

  /** The course with which the dish is served. Only meals at the restaurant have courses. */
  @computed get itemCourse() {
    if (!this.isDIPO) return undefined;
    const item = this.selectedMenuItemDetail;
    return this.isItemCourseSwitched
      ? item?.alternateCourse
      : item?.defaultCourse || ITEM_COURSE.DEFAULT_COURSE;
  }

  get coursingSwitchLabel() {
    const course = this.selectedMenuItemDetail?.alternateCourse ?? "";
    return `Serve with ${this.facts.appAttributes?.courseOptions?.[course] ?? "another course"}`;
  }

  get isDisplayCourseForOrderAhead() {
    return this.isDIPO && Boolean(this.selectedMenuItemDetail?.isDisplayCourseForOrderAhead);
  }

  // Instructions and the guest's name

  @computed get itemLevelInstructions() {
    return (
      this.configs?.itemLevelInstructions === "true" &&
      Boolean(this.selectedMenuItemDetail?.displayItemInstruction) &&
      this.enableItemLevelInstruction &&
      (!this.isDIPO || Boolean(this.facts.session?.orderAheadItemDescEnabled))
    );
  }

  get itemInstructionsMaxLength() {
    return Number(this.configs?.ItemDetailsSplInstrMaxLength || DEFAULT_INSTRUCTIONS_LENGTH);
  }

  get specialInstructionsCharacterLength() {
    return this.specialInstructions?.length ?? 0;
  }

  get displayGuestNameField() {
    return Boolean(this.facts.session?.displayGuestNameField);
  }

  // Availability

  _decodeIsAdvanceOrderingProduct(isUnavailable: boolean, message: string) {
    const isAllowed = this.configs?.isAdvanceOrderingAllowed;
    return decodeIsAdvanceOrderingProduct(isUnavailable, message, isAllowed);
  }

  /** In the result, `isAlcohol` means that the order can't include the item. */
  _decodeIsAlcohol(isAlcohol: boolean | undefined, subclass: string | undefined) {
    const restaurant = this.facts.session?.restaurantDetails;
    return decodeIsAlcohol(isAlcohol, restaurant, subclass, this.orderType);
  }

  /** Whether a size is a drink that the guest has to order from the server at the table. */
  _checkSkuIsBeverageItem(isBeverage: boolean | undefined, isRestricted: boolean): boolean {
    if (!isBeverage) return false;
    if (!this.isDIPO) return Boolean(this.selectedMenuItemDetail?.isDineInOnly);
    return !this.canOrderDrinkAhead(isRestricted);
  }

  /**
   * Whether an option is a drink that the guest has to order from the server at the table. Always
   * false in mandatory groups.
   */
  _decodeIsBeverageItem(
    isRestricted: boolean,
    isBeverage: boolean | undefined,
    isMandatory: boolean,
  ): boolean {
    if (!this.isDIPO || isMandatory || !isBeverage) return false;
    return !this.canOrderDrinkAhead(isRestricted);
  }

  private canOrderDrinkAhead(isRestricted: boolean) {
    return Boolean(this.facts.session?.restaurantDetails?.enableNABOrderAhead) && !isRestricted;
  }

  /** Whether a choice made in one group is blocked in the others, as in a flight of wines. */
  @computed protected get isGenerousPour() {
    const id = this.selectedMenuItemDetail?.id;
    return Boolean(id) && containsId(this.configs?.generousPourProducts, String(id));
  }

  // Display

  decodeIfDisplayPrice(price: number | undefined): boolean {
    return !this.isPriceHidden && price?.toFixed(2) !== "0.00";
  }

  getImageUrl(imageUrl: string | undefined) {
    return imageUrl || standInImage(this.facts.appAttributes);
  }

  @computed protected get indicatorSettings() {
    return readIndicatorSettings(this.facts.appAttributes);
  }

  get showCalories() {
    return Boolean(this.facts.session?.orderContext?.showCalories);
  }

  get showTwoColumns() {
    return this.conceptRules.showTwoColumns();
  }

  get showRequiredLabel() {
    return Boolean(this.conceptRules.showRequiredLabel());
  }

  get showListItemCollapsedByRequired() {
    return Boolean(this.conceptRules.showListItemCollapsedByRequired());
  }

  get hideLegalDisclaimer() {
    return Boolean(this.brandRules.hideLegalDisclaimer());
  }

  get hideNutritionalInfoTextOnMenuItemDetails() {
    return Boolean(this.brandRules.hideNutritionalInfoTextOnMenuItemDetails());
  }

  get showListItemWithAccordion() {
    return this.configs?.supportBottomSheetForModifiers === "true";
  }
}
