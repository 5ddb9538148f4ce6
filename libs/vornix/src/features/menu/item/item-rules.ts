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

/** What brand, order and restaurant make of a dish: what may be ordered now, and what is shown. */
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

  /** The guest orders ahead of a visit and eats at the restaurant. */
  get isDIPO() {
    return this.orderType === ORDER_TYPES.ORDER_AHEAD;
  }

  /** When the dish is brought; only a meal at the restaurant has courses. */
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

  // What can be had

  _decodeIsAdvanceOrderingProduct(isUnavailable: boolean, message: string) {
    const isAllowed = this.configs?.isAdvanceOrderingAllowed;
    return decodeIsAdvanceOrderingProduct(isUnavailable, message, isAllowed);
  }

  /** `isAlcohol` means here that the order can't take the drink. */
  _decodeIsAlcohol(isAlcohol: boolean | undefined, subclass: string | undefined) {
    const restaurant = this.facts.session?.restaurantDetails;
    return decodeIsAlcohol(isAlcohol, restaurant, subclass, this.orderType);
  }

  /** A size that the guest gets from the server at the table. */
  _checkSkuIsBeverageItem(isBeverage: boolean | undefined, isRestricted: boolean): boolean {
    if (!isBeverage) return false;
    if (!this.isDIPO) return Boolean(this.selectedMenuItemDetail?.isDineInOnly);
    return !this.canOrderDrinkAhead(isRestricted);
  }

  /** A drink among the options; where one has to be chosen, all can be had. */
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

  /** Of some dishes, such as a flight of wines, each kind can be chosen but once. */
  @computed protected get isGenerousPour() {
    const id = this.selectedMenuItemDetail?.id;
    return Boolean(id) && containsId(this.configs?.generousPourProducts, String(id));
  }

  // What is shown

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

  /** Groups open in a sheet of their own. */
  get showListItemWithAccordion() {
    return this.configs?.supportBottomSheetForModifiers === "true";
  }
}
