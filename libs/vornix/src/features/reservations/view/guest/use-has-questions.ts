import { useStore } from "vornix/core/use-store";
import { isNotSwitchedOff } from "vornix/foundation/switches";

/** Some brands want to know more of their guests. A component wrapped in `observer` follows it. */
export function useHasQuestions(): boolean {
  const { configs } = useStore().common.appAttributes ?? {};
  return isNotSwitchedOff(configs?.enableReservationQuestions);
}
