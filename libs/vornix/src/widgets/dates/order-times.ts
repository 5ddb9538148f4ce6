import { useStore } from "vornix/core/use-store";

/** The part of a store that contains an order's times. */
interface OrderTimes {
  timeModel?: {
    calendarConfig: { minDate: Date; maxDate: Date; excludeDates: Date[] };
    selectedDay: Date;
    choice: { lookAt(day: Date): void };
  };
  fetchTimes?(date?: unknown, reason?: unknown): Promise<unknown>;
}

export function useOrderTimes(fromCheckout = false): OrderTimes | null {
  const { checkout, menuList } = useStore();
  return fromCheckout ? checkout : menuList;
}
