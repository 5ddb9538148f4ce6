import type { ReactNode } from "react";

export interface WebLinkProps {
  href?: string;
  className?: string;
  dataLinkInfo?: string;
  target?: string;
  label?: string;
  children?: ReactNode;
}

/** A phone has no links of web pages. */
export const WebLink = ({ children }: WebLinkProps): ReactNode => children;
