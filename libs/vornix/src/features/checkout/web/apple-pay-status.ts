/** The progress of an Apple Pay payment on a web page. */
export enum ApplePayStatus {
  IN_PROGRESS = 1,
  END,
  ERROR,
}
