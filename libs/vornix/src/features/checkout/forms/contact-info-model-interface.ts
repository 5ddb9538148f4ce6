import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Messages } from "vornix/core/messages/messages";

/** The group's own pages use these members. */
export interface ContactInfoModelInterface {
  fName: string | undefined;
  lName: string | undefined;
  emailId: string | undefined;
  phoneNumberVisible: boolean | undefined;
  splOffer: boolean;
  eclubeDate: string;
  eclubeMonth: string;
  eclubeYear: string;
  isSmartPaySelected: boolean;
  isApplePaySelected: boolean;
  showFormError: boolean;
  showPhoneErrorForExternalDelivery: boolean;
  errorsYPosition: Record<string, number>;
  componentRef: unknown;
  phoneNumberRef: unknown;
  setAppAttributes: (attributes?: AppAttributes | null) => void;
  setErrorsYPosition: (key: string, position: number) => void;
  phoneNumber: string | undefined;
  readonly firstNameMaxLength: number;
  readonly emailMaxLength: number;

  // Validity
  readonly errors: Partial<
    Record<
      "phoneNumber" | "fName" | "lName" | "emailId" | "eclubeDate" | "eclubeMonth" | "eclubeYear",
      string
    >
  >;
  readonly isFirstNameValid: boolean;
  readonly isLastNameValid: boolean;
  readonly isEmailValid: boolean;
  readonly isPhoneValid: boolean;
  readonly isContactInfoValid: boolean;
  readonly isValid: boolean;
  handleInvalidModel: (appMessages: Messages, isMobile?: boolean) => void;

  // The eClub
  readonly enableSpecialOffers: boolean;
  readonly showDOBFields: boolean;
  readonly isDOBMandatory: boolean;
  readonly isDateValid: boolean;
  readonly isMonthValid: boolean;
  readonly isYearValid: boolean;
  readonly isDOBValid: boolean;
  readonly isDOBErrorValid: boolean;
  readonly maxDobYear: number;
  readonly maxDobMonth: number;
  readonly maxDobDate: number;
  readonly generateYears: number[];
  readonly generatedMonths: string[];
  readonly calendarDays: number[];
  validateEclubDate: () => void;
}
