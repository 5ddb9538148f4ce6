import type { ReactNode } from "react";

/** The phone app's screens end without one. */
export const BrandFooter = (): ReactNode => null;
