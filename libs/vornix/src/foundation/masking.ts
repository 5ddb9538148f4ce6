/** Masks an e-mail address as "j***n@example.com". With `full`, each hidden letter has its star. */
export function getMaskedEmail(email: string | null | undefined, full = false): string | null {
  if (!email) return null;
  const [name, domain = ""] = email.split("@");
  const stars = full ? Math.max(name.length - 2, 0) : 3;
  return `${name.slice(0, 1)}${"*".repeat(stars)}${name.slice(-1)}@${domain}`;
}

/** Masks a phone number as "(***) ***-4567". */
export function getMaskedMobileNumber(phone: string | null | undefined, visible = 4): string {
  const text = phone ?? "";
  const end = Math.max(text.length - visible, 0);
  return text.slice(0, end).replace(/\d/g, "*") + text.slice(end);
}

/** Masks a date of birth except for the year. */
export const getMaskedDOB = (date: string | null | undefined): string =>
  getMaskedMobileNumber(date);
