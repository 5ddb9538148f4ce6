import type { DialogOptions } from "./dialog-options";

/** The group's own pages use these members. */
export interface MessagesInterface {
  showErrorDialog: boolean;
  showSuccessDialog: boolean;
  supressErrorDialog: boolean;
  readonly dialogOptions: DialogOptions | null | undefined;
  readonly title: string | null | undefined;
  readonly subTitles: (string | null | undefined)[] | null | undefined;
  readonly additionalMessages: string[] | null | undefined;
  readonly dialogueCode: string | null;
  readonly showDateTimeSelection: boolean;
  readonly showLeadTimeRadioSelection: boolean;
  readonly customButtonsConfigured: boolean;
  showError: (
    title?: string | null,
    subTitle?: string | null,
    additionalMessages?: string[] | null,
    options?: DialogOptions | null,
    showDateTimeSelection?: boolean | null,
    showLeadTimeRadioSelection?: boolean | null,
    dialogueCode?: string | null,
  ) => void;
  showErrorMessage: (
    title: string,
    failure: unknown,
    options?: DialogOptions | null,
    dialogueCode?: string | null,
  ) => void;
  showSuccess: (
    title?: string | null,
    subTitle?: string | null,
    additionalMessages?: string[] | null,
    options?: DialogOptions | null,
    dialogueCode?: string | null,
  ) => void;
}
