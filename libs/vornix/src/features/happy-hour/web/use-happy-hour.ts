import { useStore } from "vornix/core/use-store";
import type { HappyHour } from "./happy-hour";

/** The happy hour, for widgets that only show once its store stands. */
export function useHappyHour(): HappyHour {
  const { happyHour } = useStore();
  if (!happyHour) throw new Error("This widget needs the store of the happy hour");
  return happyHour;
}
