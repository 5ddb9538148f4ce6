import { t } from "vornix/foundation/texts";
import { type KVFormModel, readField, useFieldRef, writeField } from "../form-model";

export interface FieldProps {
  keyName: string;
  /** Usually set by `KVForm`. A field without a model throws. */
  model?: KVFormModel;
  dispatchFormStart?: () => void;
  label?: string;
  /** The key of the label in the resource bundle. */
  i18nKey?: string;
  /** Adds a star to the default label. */
  isRequired?: boolean;
}

export interface TypedFieldProps extends FieldProps {
  /** Called with the typed text. If set, the model doesn't store the text. */
  onChange?: (text: string) => void;
}

/** Returns what a control needs to show and change a field of the form. */
export function useBoundField(props: TypedFieldProps) {
  const { keyName, model, dispatchFormStart, label = "", i18nKey, isRequired, onChange } = props;
  if (!model) throw new Error(`The field "${keyName}" has no model.`);
  const field = { model, keyName };
  const english = isRequired ? `${label}*` : label;
  return {
    ...field,
    register: useFieldRef(field),
    value: readField<string | null | undefined>(field) ?? "",
    error: model.errors?.[keyName],
    label: i18nKey ? t(i18nKey, english) : english,
    change(text: string) {
      if (onChange) return onChange(text);
      dispatchFormStart?.();
      writeField(field, text);
    },
  };
}
