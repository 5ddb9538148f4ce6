import type { Messages } from "../messages/messages";

/** The group's own pages use these members. */
export interface AgeConfirmModelInterface {
  isAgeConfirmed: boolean;
  isOrderContainAlcoholItem: boolean;
  readonly isValid: boolean;
  handleInvalidModel: (appMessages: Messages) => void;
}
