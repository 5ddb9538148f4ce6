/** The transaction type in a request for an encryption key, by the key's purpose. */
export const RSATokenTransactionType = {
  PROFILE: "ProfileRSAToken",
  TOGO: "ToGoRSAToken",
  MOBILE_PAY: "MobilePayRSAToken",
  GIFTCARD: "GiftCardRSAToken",
} as const;
export type RSATokenTransactionType =
  (typeof RSATokenTransactionType)[keyof typeof RSATokenTransactionType];

export const ValidateTokenTransactionType = {
  PROFILE: "PROFILE",
  TOGO: "ToGoValidateToken",
  MOBILE_PAY: "MobilePayValidateToken",
  GIFTCARD: "GiftcardValidateToken",
} as const;
export type ValidateTokenTransactionType =
  (typeof ValidateTokenTransactionType)[keyof typeof ValidateTokenTransactionType];
