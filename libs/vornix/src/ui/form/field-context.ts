import { createContext, use } from "react";

/** The states of a field that its control, its label and its messages share. */
export interface FieldState {
  isDisabled?: boolean;
  isInvalid?: boolean;
  isReadOnly?: boolean;
  isRequired?: boolean;
}

export type FieldText = "label" | "help" | "error";

interface FieldValue extends FieldState {
  id: string;
  /** The texts around the control, which a screen reader says together with it. */
  texts: Partial<Record<FieldText, string>>;
  setText: (part: FieldText, text: string | undefined) => void;
}

export const FieldContext = createContext<FieldValue | null>(null);

/** The state of a control: its own, or else that of the field in which it stands. */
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

/** Props by which a screen reader names and explains a control that has no texts of its own. */
export function useFieldReading(): FieldReading {
  const field = use(FieldContext);
  if (!field) return {};
  const { id, texts } = field;
  const parts = (["error", "help"] as const).filter((part) => texts[part]);
  if (!parts.length) return { accessibilityLabel: texts.label };
  return {
    accessibilityLabel: texts.label,
    // Phones take the text itself, browsers the elements that hold it.
    accessibilityHint: parts.map((part) => texts[part]).join(" "),
    "aria-describedby": parts.map((part) => `${id}-${part}`).join(" "),
  };
}
