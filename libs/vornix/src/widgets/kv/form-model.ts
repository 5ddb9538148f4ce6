import { useCallback } from "react";
import type { FieldErrors } from "vornix/core/forms/field-errors";
import type { KVFormBaseModel } from "vornix/core/forms/kv-form-base-model";

/** A form's model, with the error messages by field name. */
export type KVFormModel = KVFormBaseModel & { readonly errors?: FieldErrors };

/** The props that connect a widget to a field of a form's model. */
export interface BoundToField {
  model: KVFormModel;
  keyName: string;
}

export const readField = <Value>({ model, keyName }: BoundToField): Value =>
  Reflect.get(model, keyName);

/** The model may reject the value. The field then keeps its old value. */
export const writeField = ({ model, keyName }: BoundToField, value: unknown) =>
  void Reflect.set(model, keyName, value);

/** Returns a ref that registers the field's element with the model. */
export const useFieldRef = ({ model, keyName }: BoundToField) =>
  useCallback((element: unknown) => model.setFormRef(element, keyName), [model, keyName]);
