import { t } from "vornix/foundation/texts";

/** What the reports call a press on a button: its words, or what it does where the brand has none. */
export const ctaReport = (i18nKey: string, purpose: string) => `${t(i18nKey, purpose)} cta`;
