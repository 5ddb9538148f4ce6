import type { ReactNode } from "react";

/** Browsers need neither the root view for gestures nor the native image view. */
export const PhoneViews = ({ children }: { children: ReactNode }) => children;
