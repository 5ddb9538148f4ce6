import type { ReactNode } from "react";

/** Browsers need neither gesture handling nor the native image view. */
export const PhoneViews = ({ children }: { children: ReactNode }) => children;
