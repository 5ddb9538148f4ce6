import { createContext, use } from "react";

/** The states of a field that its control, its label and its messages share. */
export interface FieldState {
  isDisabled?: boolean;
  isInvalid?: boolean;
  isReadOnly?: boolean;
  isRequired?: boolean;
}

interface FieldContextValue extends FieldState {
  /** The texts around the control, which a screen reader says together with it. */
  label?: string;
  description?: string;
  descriptionId: string;
}

export const FieldContext = createContext<FieldContextValue | null>(null);

/** The state of a control: its own, or that of the field in which it stands. */
export function useFieldState(own: FieldState): Required<FieldState> {
  const field = use(FieldContext);
  return {
    isDisabled: own.isDisabled ?? field?.isDisabled ?? false,
    isInvalid: own.isInvalid ?? field?.isInvalid ?? false,
    isReadOnly: own.isReadOnly ?? field?.isReadOnly ?? false,
    isRequired: own.isRequired ?? field?.isRequired ?? false,
  };
}

/** Props that name and explain a control to screen readers. */
export function useFieldDescription(): object {
  const field = use(FieldContext);
  if (!field) return {};
  return {
    accessibilityLabel: field.label,
    accessibilityHint: field.description,
    "aria-describedby": field.description ? field.descriptionId : undefined,
  };
}
