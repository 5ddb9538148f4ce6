import type { KVFormBaseModelInterface } from "./kv-form-base-model-interface";

/** The base class of form models. It holds the elements of the form's fields. */
export class KVFormBaseModel implements KVFormBaseModelInterface {
  /** The elements of the rendered fields by field name, to scroll to an invalid one. */
  readonly formRef: Record<string, unknown> = {};

  setFormRef(element: unknown, field: string) {
    this.formRef[field] = element;
  }
}
