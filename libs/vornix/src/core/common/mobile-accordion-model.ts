import { action, computed, observable } from "mobx";
import type { PlatformUtil } from "../platform-util";
import type { MobileAccordionModelInterface } from "./mobile-accordion-model-interface";

/** A step of the checkout. */
export interface AccordionStep {
  isOpen: boolean;
  isValid: boolean;
  isAccessed: boolean;
  /** If true, the step's invalid fields show their errors. */
  isSubmitted?: boolean;
  showContinue: boolean;
  /** The step's element, to scroll to. */
  ref?: unknown;
}

export type StepName = "orderAndPickupStep" | "orderSummaryStep" | "paymentStep";

const openedStep = (): AccordionStep => ({
  isOpen: true,
  isValid: false,
  isAccessed: true,
  showContinue: true,
});

const checkInterval = 50;
const maxChecks = 7;

export class MobileAccordionModel implements MobileAccordionModelInterface {
  @observable accessor _model: Record<StepName, AccordionStep> = {
    orderAndPickupStep: { ...openedStep(), isValid: true, isSubmitted: false, showContinue: false },
    orderSummaryStep: { ...openedStep(), showContinue: false },
    paymentStep: { ...openedStep(), showContinue: false },
  };

  constructor(readonly platformUtil: PlatformUtil) {}

  @computed get model() {
    return this._model;
  }

  @action setFormSubmitted() {
    for (const step of Object.values(this._model)) step.isSubmitted = true;
  }

  @action setOrderAndPickupOpen(isOpen: boolean) {
    this.setOpen("orderAndPickupStep", isOpen);
  }

  @action setOrderSummaryOpen(isOpen: boolean) {
    this.setOpen("orderSummaryStep", isOpen);
  }

  @action goToOrderSummaryStep() {
    const first = this._model.orderAndPickupStep;
    first.isSubmitted = true;
    if (!first.isValid) {
      void this.platformUtil.scrollToElement(first.ref);
      return;
    }
    first.isOpen = false;
    this.openAndShow("orderSummaryStep");
  }

  @action goToPaymentTab() {
    this._model.orderSummaryStep.isOpen = false;
    this.openAndShow("paymentStep");
  }

  /** Opening a step closes the others. */
  private setOpen(name: StepName, isOpen: boolean) {
    if (isOpen) for (const step of Object.values(this._model)) step.isOpen = false;
    this._model[name].isOpen = isOpen;
  }

  /** Opens a step and scrolls to it. Its element may take a moment to render. */
  private openAndShow(name: StepName) {
    this._model[name] = openedStep();
    let checks = 0;
    const timer = setInterval(() => {
      const { ref } = this._model[name];
      checks += 1;
      if (ref) void this.platformUtil.scrollToElement(ref);
      if (ref || checks === maxChecks) clearInterval(timer);
    }, checkInterval);
  }
}
