import type { AccordionStep, StepName } from "./mobile-accordion-model";

/** The group's own pages use these members. */
export interface MobileAccordionModelInterface {
  readonly model: Record<StepName, AccordionStep>;
  setFormSubmitted: () => void;
  setOrderAndPickupOpen: (isOpen: boolean) => void;
  setOrderSummaryOpen: (isOpen: boolean) => void;
  goToOrderSummaryStep: () => void;
  goToPaymentTab: () => void;
}
