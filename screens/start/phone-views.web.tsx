import type { ReactNode } from "react";

/** A browser needs neither. */
export const PhoneViews = ({ children }: { children: ReactNode }) => children;
