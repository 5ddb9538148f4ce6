import { action, computed, observable } from "mobx";
import { actionWrite } from "vornix/core/action-write";
import type { Messages } from "vornix/core/messages/messages";
import { persisted, persistedUnderscored } from "vornix/core/persistence/persisted";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { GratuityModelInterface } from "./gratuity-model-interface";

/** The guest's tip: a percentage or a custom amount. */
export class GratuityModel implements GratuityModelInterface {
  @persisted @observable accessor _addGratuity = true;
  /** If true, the tip is off, because there is no amount to tip on. */
  @observable accessor hasNothingToTip = false;
  @persisted @observable accessor _selectedTipPercentage = 0;
  /** True if the guest enters an amount instead of choosing a percentage. */
  @persistedUnderscored @observable accessor showCustomAmount = false;
  /** The custom tip in dollars, such as "5.00". */
  @persistedUnderscored @observable accessor customAmount: string | null = "";
  /** The type of order that the choice was made for. */
  @persistedUnderscored @observable accessor orderType: number | undefined;

  @observable accessor minTipPercentage: number | undefined;
  @observable accessor maxTipPercentage: number | undefined;
  @observable accessor tipLabelStep: number | undefined;
  /** The highest custom tip in Mobile Pay, in dollars. */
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

  /** Guests can add a tip even if there is no amount to tip on. */
  @actionWrite set addGratuity(isAdded: boolean) {
    this._addGratuity = isAdded;
    this.hasNothingToTip = false;
  }

  /** 0 while `addGratuity` is false. */
  get selectedTipPercentage() {
    return this.addGratuity ? this._selectedTipPercentage : 0;
  }

  @actionWrite set selectedTipPercentage(percentage: number) {
    this._selectedTipPercentage = percentage;
  }

  private get customDollars() {
    return Number.parseFloat(this.customAmount ?? "");
  }

  /** The tip: a custom amount in dollars, or else a percentage. */
  @computed get tipAmount(): number {
    if (!this.addGratuity) return 0;
    return this.showCustomAmount ? this.customDollars || 0 : this._selectedTipPercentage;
  }

  /** The percentages to mark on the slider. The limit prevents an endless loop if a step is 0. */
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

  @computed get isValid() {
    if (!this.addGratuity) return true;
    const most = this.customMaxGratuityValue ?? 0;
    return most > 0 ? !(this.customDollars > most) : !Number.isNaN(this.customDollars);
  }

  /** Always empty: a dialog shows the error. */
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
