import { computed, observable } from "mobx";
import { t } from "vornix/foundation/texts";
import { actionWrite } from "../action-write";
import type { Messages } from "../messages/messages";
import type { AgeConfirmModelInterface } from "./age-confirm-model-interface";

/** Orders with alcohol need the guest's confirmation of legal drinking age. */
export class AgeConfirmModel implements AgeConfirmModelInterface {
  @observable accessor _isOrderContainAlcoholItem = false;
  @observable accessor isAgeConfirmed = false;

  get isOrderContainAlcoholItem() {
    return this._isOrderContainAlcoholItem;
  }

  /** Clears the confirmation if the order has no alcohol, so that the next order asks again. */
  @actionWrite set isOrderContainAlcoholItem(contains: boolean) {
    this._isOrderContainAlcoholItem = contains;
    if (!contains) this.isAgeConfirmed = false;
  }

  @computed get isValid() {
    return !this._isOrderContainAlcoholItem || this.isAgeConfirmed;
  }

  handleInvalidModel(appMessages: Messages) {
    const title = t("checkout.ageConfirmModel.ageNotConfirmed.title", "Missing Details");
    const message = t(
      "checkout.ageConfirmModel.ageNotConfirmed.message",
      "Please certify your age",
    );
    appMessages.showError(title, message, null, { okBtnText: "OK" });
  }
}
