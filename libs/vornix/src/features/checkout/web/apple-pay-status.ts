/** How far a payment with Apple Pay has come on a web page. */
export enum ApplePayStatus {
  IN_PROGRESS = 1,
  END,
  ERROR,
}
