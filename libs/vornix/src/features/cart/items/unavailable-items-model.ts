import { action, computed, observable, observableRef } from "mobx";
import type { UIError } from "vornix/api/errors/ui-error";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { PlatformUtil } from "vornix/core/platform-util";
import { PlatformType } from "vornix/foundation/platform-type";
import type { UnavailableItemsModelInterface } from "./unavailable-items-model-interface";

/** A line of the cart that isn't available at the chosen place and time. */
export interface UnavailableItem {
  /** The line's id in the order. */
  id: string;
  productId: string;
  displayName: string;
}

export interface Refusal {
  unAvailableItems: UnavailableItem[];
  /** The server's message. */
  errorMessage?: string | null;
}

/** The content of the dialog for unavailable items. */
export class UnavailableItemsModel implements UnavailableItemsModelInterface {
  @observableRef accessor _unavailableProducts: Refusal | null = null;
  @observable accessor displayUnavailableItemIssueModal = false;
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  constructor(private readonly platformUtil: PlatformUtil) {}

  @computed get unavailableProducts() {
    return this._unavailableProducts;
  }

  @computed get productsID() {
    return this._unavailableProducts?.unAvailableItems.map(({ productId }) => productId);
  }

  /** Only the group's own pages use this. */
  @action setAppAttributes(attributes: AppAttributes | null | undefined) {
    this._appAttributes = attributes;
  }

  @action setUnavailableProducts(items: UnavailableItem[] | null, errorMessage?: string | null) {
    this._unavailableProducts = items && { unAvailableItems: items, errorMessage };
  }

  @action setDisplayUnavailableItemIssueModal(isShown: boolean) {
    this.displayUnavailableItemIssueModal = isShown;
  }

  /**
   * Opens the dialog for an error about unavailable items, in the app on the cart's screen. Returns
   * false for other errors.
   */
  submitErrorHandler({ errors }: UIError): boolean {
    const { message, unavailableItems } = errors?.[0] ?? {};
    if (!message || !unavailableItems?.length) return false;
    this.setUnavailableProducts(unavailableItems as UnavailableItem[], message);
    this.setDisplayUnavailableItemIssueModal(true);
    if (this.platformUtil.PLATFORM_TYPE === PlatformType.APP) {
      this.platformUtil.navigateToRoute("/Cart");
    }
    return true;
  }
}
