import type { KVFormBaseModel } from "./kv-form-base-model";

/** Brings a field into the middle of the window, and the keyboard to it where it takes text. */
export function showField({ formRef }: KVFormBaseModel, field = "") {
  const element = formRef[field] as HTMLElement | null | undefined;
  element?.scrollIntoView({ behavior: "smooth", block: "center" });
  element?.focus({ preventScroll: true });
}
