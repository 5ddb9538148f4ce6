import type { KVFormBaseModelInterface } from "./kv-form-base-model-interface";

export class KVFormBaseModel implements KVFormBaseModelInterface {
  /** The fields' elements by field name. `showField` scrolls to them. */
  readonly formRef: Record<string, unknown> = {};

  setFormRef(element: unknown, field: string) {
    this.formRef[field] = element;
  }
}
