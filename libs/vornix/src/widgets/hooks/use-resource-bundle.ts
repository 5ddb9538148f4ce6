import { hasText, t } from "vornix/foundation/texts";

const texts = {
  getRBValue: (key: string, english = "") => t(key, english),
  checkKeyExists: hasText,
};

/** Reads the texts of the server's resource bundle. */
export const useResourceBundle = () => texts;
