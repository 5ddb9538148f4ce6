import { useStore } from "vornix/core/use-store";
import { isNotSwitchedOff } from "vornix/foundation/switches";

/**
 * True if the form asks about first visits and the reason for the meal. The component must be an
 * observer.
 */
export function useHasQuestions(): boolean {
  const { configs } = useStore().common.appAttributes ?? {};
  return isNotSwitchedOff(configs?.enableReservationQuestions);
}
