import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { FieldErrors } from "vornix/core/forms/field-errors";

/** The group's own pages use these members. */
export interface ContactUsModelInterface {
  firstName: string | undefined;
  lastName: string | undefined;
  email: string | undefined;
  feedbackType: string;
  location: RestaurantRecord | null;
  timeOfVisit: string;
  serverName: string;
  comment: string;
  dirtyFields: Readonly<Record<string, true>>;
  appAttributes: AppAttributes | undefined;
  phoneNumber: string | undefined;
  dateOfVisit: "" | Date;
  checkOrConfirmationNumber: string;
  setAppAttributes: (attributes: AppAttributes | undefined) => void;
  markFieldAsDirty: (field: string) => void;
  resetDirtyFields: () => void;
  resetValues: () => void;
  readonly isValid: boolean;
  readonly errors: FieldErrors;
  handleInvalidForm: () => void;
  readonly commentMaxLength: number;
  readonly timeSlots: string[];
}
