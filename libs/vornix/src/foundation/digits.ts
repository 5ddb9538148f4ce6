export const digitsOf = (text: string | number): string => String(text).replace(/\D/g, "");
