import { useStore } from "vornix/core/use-store";
import type { HappyHour } from "./happy-hour";

/** Throws on a page without the happy hour's store. */
export function useHappyHour(): HappyHour {
  const { happyHour } = useStore();
  if (!happyHour) throw new Error("This widget needs the store of the happy hour");
  return happyHour;
}
