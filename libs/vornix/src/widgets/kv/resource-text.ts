import { Children, type ReactNode } from "react";
import { t } from "vornix/foundation/texts";

/** The key of a text in the resource bundle, and its default. */
export interface TextRecord {
  i18Key: string;
  defaultValue: string;
}

/** Returns the bundle's text for the key, or else the children. */
export function renderText(children: ReactNode, i18nKey?: string): ReactNode {
  return i18nKey ? t(i18nKey, Children.toArray(children).join("")) : children;
}
