import type { ComponentType } from "react";
import { withStatus } from "../frame/with-status";

const loads = new Map<unknown, Promise<unknown>>();

/**
 * Loads the code of a page or of a part of one, with one retry. Also caches failures: without this,
 * each render would load the code again.
 */
export function loadPart<Props>(load: () => Promise<ComponentType<Props>>) {
  const known = loads.get(load) as ReturnType<typeof load> | undefined;
  if (known) return known;
  const loading = withStatus(load().catch(() => load()));
  loads.set(load, loading);
  return loading;
}
