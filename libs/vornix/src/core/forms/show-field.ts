import type { KVFormBaseModel } from "./kv-form-base-model";

/** Scrolls a field to the middle of the window, and focuses it or its first button. */
export function showField({ formRef }: KVFormBaseModel, field = "") {
  const element = formRef[field] as HTMLElement | null | undefined;
  element?.scrollIntoView({ behavior: "smooth", block: "center" });
  const control = element?.querySelector<HTMLElement>("[role=button]") ?? element;
  control?.focus({ preventScroll: true });
}
