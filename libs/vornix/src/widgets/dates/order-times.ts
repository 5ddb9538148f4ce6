import { useStore } from "vornix/core/use-store";

/** What a calendar reads and changes of the store to which an order's times belong. */
interface OrderTimes {
  timeModel?: {
    calendarConfig: { minDate: Date; maxDate: Date; excludeDates: Date[] };
    selectedCalendarDate: Date;
    selectedTimeSlotFromDD: unknown;
  };
  fetchTimes?(date?: unknown, reason?: unknown): Promise<unknown>;
}

/** The times of the order at the checkout, or of the one that the menu is filling. */
export function useOrderTimes(fromCheckout = false): OrderTimes | null {
  const { checkout, menuList } = useStore();
  return fromCheckout ? checkout : menuList;
}
