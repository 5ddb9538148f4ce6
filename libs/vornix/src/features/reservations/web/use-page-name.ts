import { useStore } from "vornix/core/use-store";

/** How analytics names the pages of a brand: "pq|reservations". */
export function usePageName() {
  const { concept } = useStore().common.appAttributes ?? {};
  const brand = concept?.conceptCode?.toLowerCase() ?? "";
  return (page: string) => `${brand}|${page}`;
}
