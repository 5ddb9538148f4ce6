import type { Messages } from "vornix/core/messages/messages";

/** The group's own pages use these members. */
export interface GratuityModelInterface {
  showCustomAmount: boolean;
  customAmount: string | null;
  orderType: number | undefined;
  minTipPercentage: number | undefined;
  maxTipPercentage: number | undefined;
  tipLabelStep: number | undefined;
  customMaxGratuityValue: number | undefined;
  componentRef: unknown;
  setOrderType: (type: number | undefined) => void;
  addGratuity: boolean;
  selectedTipPercentage: number;
  readonly tipAmount: number;
  readonly tipSteps: number[];
  readonly isValid: boolean;
  readonly errors: object;
  handleInvalidModel: (appMessages: Messages) => void;
  reset: () => void;
}
