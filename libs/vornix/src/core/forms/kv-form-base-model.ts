import type { KVFormBaseModelInterface } from "./kv-form-base-model-interface";

/** What a form of the token kit needs of its model beside the fields: where their elements are. */
export class KVFormBaseModel implements KVFormBaseModelInterface {
  /** The elements of the drawn fields by field name, to scroll to one that fails. */
  readonly formRef: Record<string, unknown> = {};

  setFormRef(element: unknown, field: string) {
    this.formRef[field] = element;
  }
}
