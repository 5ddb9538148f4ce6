import { useStore } from "vornix/core/use-store";

/** Returns a function that builds a page's name for analytics, such as "pq|reservations". */
export function usePageName() {
  const { concept } = useStore().common.appAttributes ?? {};
  const brand = concept?.conceptCode?.toLowerCase() ?? "";
  return (page: string) => `${brand}|${page}`;
}
