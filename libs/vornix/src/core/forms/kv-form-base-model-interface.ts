/** The group's own pages use these members. */
export interface KVFormBaseModelInterface {
  readonly formRef: Record<string, unknown>;
  setFormRef: (element: unknown, field: string) => void;
}
