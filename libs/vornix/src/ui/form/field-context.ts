import { createContext, use } from "react";

export interface FieldState {
  isDisabled?: boolean;
  isInvalid?: boolean;
  isReadOnly?: boolean;
  isRequired?: boolean;
}

export type FieldText = "label" | "help" | "error";

interface FieldValue extends FieldState {
  id: string;
  texts: Partial<Record<FieldText, string>>;
  setText: (part: FieldText, text: string | undefined) => void;
}

export const FieldContext = createContext<FieldValue | null>(null);

/** Returns the control's own state, or else that of the surrounding `FormControl`. */
export function useFieldState(own: FieldState): Required<FieldState> {
  const field = use(FieldContext);
  return {
    isDisabled: own.isDisabled ?? field?.isDisabled ?? false,
    isInvalid: own.isInvalid ?? field?.isInvalid ?? false,
    isReadOnly: own.isReadOnly ?? field?.isReadOnly ?? false,
    isRequired: own.isRequired ?? field?.isRequired ?? false,
  };
}

interface FieldReading {
  accessibilityLabel?: string;
  accessibilityHint?: string;
  "aria-describedby"?: string;
}

/**
 * Returns the accessibility props of a control that takes its name and description from the
 * surrounding `FormControl`.
 */
export function useFieldReading(): FieldReading {
  const field = use(FieldContext);
  if (!field) return {};
  const { id, texts } = field;
  const parts = (["error", "help"] as const).filter((part) => texts[part]);
  if (!parts.length) return { accessibilityLabel: texts.label };
  return {
    accessibilityLabel: texts.label,
    // Phones need the text itself, browsers the ids of the elements that show it.
    accessibilityHint: parts.map((part) => texts[part]).join(" "),
    "aria-describedby": parts.map((part) => `${id}-${part}`).join(" "),
  };
}
