/** The options of the error dialog and the success dialog. */
export interface DialogOptions {
  okBtnText?: string;
  /** Needs `okBtnText`. The error dialog passes the chosen lead time. */
  okBtnOnClick?: (leadTimeChoice?: string) => void;
  cancelBtnText?: string;
  cancelBtnOnClick?: () => void;
  showCancelCTAAsLink?: boolean;
  /** A tap outside the dialog doesn't close it. */
  undismissible?: boolean;
  closeIconOnClick?: () => void;
  iconName?: string;
  secondaryTitle?: string;
  /** Adds the HTML of `i18ResourceString` (a text's key) and `normalHtml` to the error dialog. */
  isRichText?: boolean;
  i18ResourceString?: string;
  params?: Readonly<Record<string, unknown>>;
  normalHtml?: string;
}
