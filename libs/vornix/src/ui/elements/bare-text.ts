import type { ReactNode } from "react";

export const isText = (child: ReactNode) => typeof child === "string" || typeof child === "number";
const isElement = (child: ReactNode) => typeof child === "object" && child !== null;

/** Whether the children are only text, such as "Total" or "Total: {sum}". */
export function isBareText(children: ReactNode): boolean {
  if (!Array.isArray(children)) return isText(children);
  return children.some(isText) && !children.some(isElement);
}
