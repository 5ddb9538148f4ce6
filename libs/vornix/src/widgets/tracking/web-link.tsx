import type { ReactNode } from "react";

export interface WebLinkProps {
  href?: string;
  className?: string;
  dataLinkInfo?: string;
  target?: string;
  label?: string;
  children?: ReactNode;
}

/** The phone app renders only the link's children. */
export const WebLink = ({ children }: WebLinkProps): ReactNode => children;
