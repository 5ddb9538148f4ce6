import { Children, type ReactNode } from "react";
import { t } from "vornix/foundation/texts";

/** A text with its key in the server's resource bundles. */
export interface TextRecord {
  i18Key: string;
  defaultValue: string;
}

/** The bundle's text for the key, or else the children; without a key just these. */
export function renderText(children: ReactNode, i18nKey?: string): ReactNode {
  return i18nKey ? t(i18nKey, Children.toArray(children).join("")) : children;
}
