import { t } from "vornix/foundation/texts";

/** Returns a button's name for analytics. `purpose` replaces a missing text. */
export const ctaLinkInfo = (i18nKey: string, purpose: string) => `${t(i18nKey, purpose)} cta`;
