/** A form field's text. The checks ignore spaces around it, and reject an empty text. */
type Field = string | null | undefined;

const matches =
  (...patterns: RegExp[]) =>
  (text: Field): boolean => {
    const trimmed = text?.trim() ?? "";
    return trimmed !== "" && patterns.some((pattern) => pattern.test(trimmed));
  };

/** Accepts any text that contains an e-mail address. */
export const isEmailValid = matches(/\w+([-+.']\w+)*@\w+([-.]\w+)*\.\w+([-.]\w+)*/);

/** Accepts "(555) 123-4567" and "555-123-4567". */
export const isPhoneNumberValid = matches(/^(\([0-9]{3}\)\s*|[0-9]{3}-)[0-9]{3}-[0-9]{4}$/);

const isUnitedStatesZip = matches(/^\d{5}$/);
const isCanadianZip = matches(
  /^[A-Za-z]\d[A-Za-z][-]?\d[A-Za-z]\d$/,
  /([ABCEGHJKLMNPRSTVXY][0-9][ABCEGHJKLMNPRSTVWXYZ]) ?([0-9][ABCEGHJKLMNPRSTVWXYZ][0-9])/,
);

export function isZipValid(text: Field, country: Field): boolean {
  if (country === "US") return isUnitedStatesZip(text);
  return country === "CA" && isCanadianZip(text);
}

// Mind backtracking when you change this pattern: a text with many spaces must not take long.
export const isCityValid = matches(
  /^[a-zA-Z\u0080-\u024F]+(?:[- ']|[^- '\n] )*(?:[1-9a-zA-Z\u0080-\u024F]+(?:[- ']|[^1-9a-zA-Z\u0080-\u024F\n] ))*[a-zA-Z\u0080-\u024F]*$/,
);

export const isAddressValid = matches(/^[ A-Za-z0-9_@.,/#&+-]*$/);

export const isAlpha = matches(/^[A-Za-z]+$/);

export const isAlphaOrContainsSpace = matches(/^[A-Z a-z]+$/);

/** Accepts a domain or IPv4 address, with or without scheme, port, path, query and fragment. */
export const isValidHttpUrl = matches(
  /^(https?:\/\/)?((([a-z\d]([a-z\d-]*[a-z\d])?)\.)+[a-z]{2,}|((\d{1,3}\.){3}\d{1,3}))(:\d+)?(\/[-a-z\d%_.~+]*)*(\?[;&a-z\d%_.~+=-]*)?(#[-a-z\d_]*)?$/i,
);
