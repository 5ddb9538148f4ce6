/**
 * Removes all but the digits of a phone or card number. The servers send some phone numbers as
 * numbers.
 */
export const digitsOf = (text: string | number): string => String(text).replace(/\D/g, "");
