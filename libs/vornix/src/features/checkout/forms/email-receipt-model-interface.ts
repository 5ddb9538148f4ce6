import type { Messages } from "vornix/core/messages/messages";

/** The group's own pages use these members. */
export interface EmailReceiptModelInterface {
  emailId: string | undefined;
  isEmailVisible: boolean;
  componentRef: unknown;
  readonly emailMaxLength: number;
  setUserData: (emailId?: string) => void;
  readonly errors: Partial<Record<"emailId", string>>;
  readonly isValid: boolean;
  handleInvalidModel: (appMessages: Messages) => void;
}
