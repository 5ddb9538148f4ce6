import { t } from "vornix/foundation/texts";

/**
 * Returns a button's name for analytics: its text, or its purpose if the brand has no text for it.
 */
export const ctaLinkInfo = (i18nKey: string, purpose: string) => `${t(i18nKey, purpose)} cta`;
