/*
 * Derives the bread of a cart and of a check from data that the model's owner assigns. The
 * functions in `bread-lines` do the counting for a single line, and the getters here join their
 * results. The app's attributes are a separate input, behind the brand's name and code and the
 * links.
 */
import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { TableCheck } from "vornix/api/types/check-types";
import type { CommerceItem } from "vornix/api/types/order-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import { type BreadLine, breadOfCheck, breadOfItem } from "./bread-lines";
import type { BreadSticksModelInterface } from "./bread-sticks-model-interface";

type PackagingItems = NonNullable<TableCheck["order"]>["packagingItems"];

/** Counts the bread of a cart, and lists the bread on a check. */
export class BreadSticksModel implements BreadSticksModelInterface {
  @observableRef accessor cartItems: CommerceItem[] | null | undefined;
  @observableRef accessor checkDetailItems: PackagingItems;
  /** Whether the restaurant supports the bread count. */
  @observable accessor isBreadCountEnabled: boolean | undefined;
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }

  @computed get breadStickItems(): (BreadLine & { quantity: number })[] {
    // A cart that is null or undefined gives an empty list, and so a total of 0.
    return (this.cartItems ?? []).flatMap(breadOfItem);
  }

  @computed get totalBreadCount(): number {
    // Adds counts that already include the quantity: 4 for two soups and 2 for their baskets make
    // 6.
    return this.breadStickItems.reduce((total, { breadCount }) => total + breadCount, 0);
  }

  @computed get checkDetailBreadStickItems(): BreadLine[] {
    return (this.checkDetailItems?.packagingItem ?? []).flatMap(breadOfCheck);
  }

  /** The brand's name for its bread, such as "breadsticks". */
  @computed get brandSpecificProduct() {
    return new BrandRules(this._appAttributes?.currentConceptCode).brandSpecificProduct();
  }

  get brandCode() {
    // Not the code that `brandSpecificProduct` uses, which is `currentConceptCode`.
    return this._appAttributes?.concept?.conceptCode;
  }

  get breadSticksTogoLink() {
    // The attributes may be absent, but once set they must have `configs`.
    return this._appAttributes?.configs.breadCountUpsellUrlTogo ?? "";
  }

  get breadSticksCateringLink() {
    return this._appAttributes?.configs.breadCountUpsellUrlCatering ?? "";
  }
}
