import type { ReactNode } from "react";
import { isBareText } from "./bare-text";

/** Returns the text in the children and in their own `children`. */
export function wordsOf(children: ReactNode): string {
  if (Array.isArray(children)) {
    const words = children.map(wordsOf).filter(Boolean);
    return words.join(isBareText(children) ? "" : " ");
  }
  if (typeof children === "string" || typeof children === "number") return String(children);
  const inner = (children as { props?: { children?: ReactNode } } | null)?.props?.children;
  return inner === undefined ? "" : wordsOf(inner);
}
