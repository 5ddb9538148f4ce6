import { useCallback, useEffect, useState } from "react";
import { useIsMounted } from "vornix/widgets/hooks/use-is-mounted";
import { useReservation } from "../../use-reservation";

/** Loads the guest's reservations. The component must be an observer. */
export function useReservations() {
  const store = useReservation();
  const { activeReservations: upcoming = [], pastReservations: previous = [] } =
    store.reservationModel;
  const isMounted = useIsMounted();
  const [state, setState] = useState<"loading" | "failed" | "done">("loading");
  const load = useCallback(async () => {
    setState("loading");
    const isFound = await store.getReservations(false);
    if (isMounted.current) setState(isFound ? "done" : "failed");
  }, [store, isMounted]);
  const count = upcoming.length + previous.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads again when the number of reservations changes
  useEffect(() => {
    void load();
  }, [load, count]);
  return {
    upcoming,
    previous,
    isLoading: state === "loading",
    hasFailed: state === "failed",
    load: () => void load(),
  };
}
