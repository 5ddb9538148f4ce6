/** The group's own pages call these members. */
export interface KVFormBaseModelInterface {
  readonly formRef: Record<string, unknown>;
  setFormRef: (element: unknown, field: string) => void;
}
