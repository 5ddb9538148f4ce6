import { useCallback } from "react";
import type { FieldErrors } from "vornix/core/forms/field-errors";
import type { KVFormBaseModel } from "vornix/core/forms/kv-form-base-model";

/** A form's model as its fields see it: their values by name, and what is wrong with which. */
export type KVFormModel = KVFormBaseModel & { readonly errors?: FieldErrors };

/** What ties a widget to a field of a form. */
export interface BoundToField {
  model: KVFormModel;
  keyName: string;
}

export const readField = <Value>({ model, keyName }: BoundToField): Value =>
  Reflect.get(model, keyName);

/** The model may refuse the value; the field then shows its old one. */
export const writeField = ({ model, keyName }: BoundToField, value: unknown) =>
  void Reflect.set(model, keyName, value);

/** Tells the model where the field is, so that it can bring a wrong one into view. */
export const useFieldRef = ({ model, keyName }: BoundToField) =>
  useCallback((element: unknown) => model.setFormRef(element, keyName), [model, keyName]);
