import type { ReactNode } from "react";

/** The phone app has no footer. Browsers load `brand-footer.web.tsx` instead. */
export const BrandFooter = (): ReactNode => null;
