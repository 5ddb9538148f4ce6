/**
 * The digits of a phone or card number, without what stands between them. The servers send some
 * phone numbers as numbers.
 */
export const digitsOf = (text: string | number): string => String(text).replace(/\D/g, "");
