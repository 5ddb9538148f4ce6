import type { ComponentType } from "react";
import { coming } from "../frame/coming";

const loads = new Map<unknown, Promise<unknown>>();

/**
 * The code of a page or of a part of one, asked for once more when it doesn't come. A failure stays
 * until the site is loaded again: React, which reads it here at each drawing, would else wait for
 * ever new loads.
 */
export function loadPart<Props>(load: () => Promise<ComponentType<Props>>) {
  const known = loads.get(load) as ReturnType<typeof load> | undefined;
  if (known) return known;
  const loading = coming(load().catch(() => load()));
  loads.set(load, loading);
  return loading;
}
