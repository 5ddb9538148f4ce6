import { useStore } from "vornix/core/use-store";
import type { HappyHour } from "./happy-hour";

/** Returns the happy hour store. The page must have created it before it renders its widgets. */
export function useHappyHour(): HappyHour {
  const { happyHour } = useStore();
  if (!happyHour) throw new Error("This widget needs the store of the happy hour");
  return happyHour;
}
