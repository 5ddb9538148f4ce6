import { action, observable, observableRef } from "mobx";
import type { HappyHourDetails } from "vornix/api/types/happy-hour-types";
import { actionWrite } from "vornix/core/action-write";
import type { HappyHourModelInterface } from "./happy-hour-model-interface";

export class HappyHourModel implements HappyHourModelInterface {
  @observable accessor isHappyHourDetailsLoading = false;
  @observable accessor isChangeLocationModalOpen = false;
  @observable accessor selectedLocationState = "all";
  @observable accessor selectedRestaurantNumber: string | number | null = null;
  @observableRef accessor selectedRestaurantHappyHourDetails: HappyHourDetails | null = null;
  @observableRef accessor _categoriesDisclaimer: ReadonlySet<string> = new Set();

  get categoriesDisclaimer(): ReadonlySet<string> {
    return this._categoriesDisclaimer;
  }

  /** Adds the text to the set, instead of replacing the set. */
  @actionWrite set categoriesDisclaimer(text: string) {
    this._categoriesDisclaimer = new Set([...this._categoriesDisclaimer, text]);
  }

  @action forgetDisclaimers() {
    this._categoriesDisclaimer = new Set();
  }
}
