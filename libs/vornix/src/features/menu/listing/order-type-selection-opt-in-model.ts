import { action, observable } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import { persisted } from "vornix/core/persistence/persisted";
import type { OrderTypeSelectionOptInModelInterface } from "./order-type-selection-opt-in-model-interface";

/**
 * Remembers at which restaurants the guest has answered the offer of delivery, so that it comes up
 * once at each, and no more after it was closed.
 */
export class OrderTypeSelectionOptInModel implements OrderTypeSelectionOptInModelInterface {
  /** By restaurant number, always as text, or "default" where no restaurant was chosen. */
  @persisted @observable accessor _orderTypeOptInMap = new Map<string, boolean>();
  /** The offer may still be shown. */
  @observable accessor isModalShown = true;

  get orderTypeOptInMap() {
    return this._orderTypeOptInMap;
  }

  @actionWrite set orderTypeOptInMap(answers: Map<string, boolean>) {
    this._orderTypeOptInMap = answers;
  }

  @action setKeyValueOrderTypeOptInMap(restaurantNumber: string | number, isAnswered: boolean) {
    this._orderTypeOptInMap.set(String(restaurantNumber), isAnswered);
  }

  @action setIsModalShown(mayBeShown: boolean) {
    this.isModalShown = mayBeShown;
  }

  @action resetValues() {
    this.isModalShown = true;
    this._orderTypeOptInMap = new Map();
  }
}
