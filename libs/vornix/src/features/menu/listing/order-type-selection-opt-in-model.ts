import { action, observable } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import { persisted } from "vornix/core/persistence/persisted";
import type { OrderTypeSelectionOptInModelInterface } from "./order-type-selection-opt-in-model-interface";

/** Remembers for which restaurants the offer of delivery needn't be shown. */
export class OrderTypeSelectionOptInModel implements OrderTypeSelectionOptInModelInterface {
  /** The keys are restaurant numbers, or "default" if the number is unknown. */
  @persisted @observable accessor _orderTypeOptInMap = new Map<string, boolean>();
  /** Whether the offer of delivery may be shown. */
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
