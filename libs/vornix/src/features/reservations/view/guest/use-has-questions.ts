import { useStore } from "vornix/core/use-store";

/** Some brands want to know more of their guests. A component wrapped in `observer` follows it. */
export function useHasQuestions(): boolean {
  const { configs } = useStore().common.appAttributes ?? {};
  return Boolean(configs?.enableReservationQuestions);
}
