import { t } from "vornix/foundation/texts";
import { type KVFormModel, readField, useFieldRef, writeField } from "../form-model";

export interface FieldProps {
  keyName: string;
  /** A `KVForm` hands over its own; elsewhere the page does. */
  model?: KVFormModel;
  dispatchFormStart?: () => void;
  label?: string;
  /** The label's text in the resource bundles. */
  i18nKey?: string;
  /** Puts a star behind the label. */
  isRequired?: boolean;
}

export interface TypedFieldProps extends FieldProps {
  /** Gets what the guest types, in place of the model. */
  onChange?: (text: string) => void;
}

/** A field of a form as its control needs it. */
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
