import type { ReactNode } from "react";

/** A browser has both by itself. */
export const PhoneViews = ({ children }: { children: ReactNode }) => children;
