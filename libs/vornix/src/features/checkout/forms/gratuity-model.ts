import { action, computed, observable } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import type { Messages } from "vornix/core/messages/messages";
import { persisted, persistedUnderscored } from "vornix/core/persistence/persisted";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { GratuityModelInterface } from "./gratuity-model-interface";

/**
 * The guest's tip: a percentage, or an amount of their own. The choice is kept while the order is
 * open; what may be chosen is up to the store that takes the payment.
 */
export class GratuityModel implements GratuityModelInterface {
  @persisted @observable accessor _addGratuity = true;
  /** The bill holds nothing to tip on, so there is no tip, whatever the guest has chosen before. */
  @observable accessor hasNothingToTip = false;
  @persisted @observable accessor _selectedTipPercentage = 0;
  /** The guest enters an amount instead of choosing a percentage. */
  @persistedUnderscored @observable accessor showCustomAmount = false;
  /** In dollars, as typed. */
  @persistedUnderscored @observable accessor customAmount: string | null = "";
  /** The type of order that the choice was made for. */
  @persistedUnderscored @observable accessor orderType: number | undefined;

  @observable accessor minTipPercentage: number | undefined;
  @observable accessor maxTipPercentage: number | undefined;
  @observable accessor tipLabelStep: number | undefined;
  /** The most that a table's check takes, in dollars. */
  @observable accessor customMaxGratuityValue: number | undefined;

  /** The element to scroll to on a web page. */
  componentRef: unknown;

  constructor(readonly platformUtil: PlatformUtil) {}

  @action setOrderType(type: number | undefined) {
    this.orderType = type;
  }

  get addGratuity() {
    return this._addGratuity && !this.hasNothingToTip;
  }

  /** Guests may give something all the same. */
  @actionWrite set addGratuity(isAdded: boolean) {
    this._addGratuity = isAdded;
    this.hasNothingToTip = false;
  }

  /** The choice comes back when the guest adds a tip again. */
  get selectedTipPercentage() {
    return this.addGratuity ? this._selectedTipPercentage : 0;
  }

  @actionWrite set selectedTipPercentage(percentage: number) {
    this._selectedTipPercentage = percentage;
  }

  private get customDollars() {
    return Number.parseFloat(this.customAmount ?? "");
  }

  /** Dollars of an own amount, otherwise the percentage. */
  @computed get tipAmount(): number {
    if (!this.addGratuity) return 0;
    return this.showCustomAmount ? this.customDollars || 0 : this._selectedTipPercentage;
  }

  /** The percentages that are marked; never more of them than the highest one. */
  @computed get tipSteps(): number[] {
    const { minTipPercentage = 0, maxTipPercentage = 0, tipLabelStep = 0 } = this;
    const steps: number[] = [];
    let step = minTipPercentage;
    while (step <= maxTipPercentage && steps.length < maxTipPercentage) {
      steps.push(step);
      step += tipLabelStep;
    }
    return steps;
  }

  /** An amount that is typed but not added does no harm. */
  @computed get isValid() {
    if (!this.addGratuity) return true;
    const most = this.customMaxGratuityValue ?? 0;
    return most > 0 ? !(this.customDollars > most) : !Number.isNaN(this.customDollars);
  }

  /** Always empty: a dialog says what is wrong. */
  readonly errors = {};

  handleInvalidModel(appMessages: Messages) {
    const most = this.customMaxGratuityValue?.toFixed(2);
    appMessages.showError(
      "Please review gratuity added",
      `The gratuity added to this check online may not exceed $${most}. We appreciate your generosity but please adjust the gratuity or see your server for further assistance.`,
      null,
      {
        okBtnText: "OK",
        okBtnOnClick: () => void this.platformUtil.scrollToElement(this.componentRef),
      },
    );
  }

  @action reset() {
    this.customAmount = "";
    this._selectedTipPercentage = 0;
  }
}
