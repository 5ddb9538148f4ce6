import type { ReactNode } from "react";

const isPiece = (child: ReactNode) => typeof child === "string" || typeof child === "number";
const isElement = (child: ReactNode) => typeof child === "object" && child !== null;

/** Whether the children are only text, such as "Total" or "Total: {sum}". */
export function isBareText(children: ReactNode): boolean {
  if (!Array.isArray(children)) return isPiece(children);
  return children.some(isPiece) && !children.some(isElement);
}
