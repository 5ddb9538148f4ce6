/** The digits of a typed phone or card number, without what stands between them. */
export const digitsOf = (text: string): string => text.replace(/\D/g, "");
