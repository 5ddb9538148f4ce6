import { useRouter } from "vornix/widgets/hooks/use-router";

/**
 * Takes the restaurant out of the page's address (`?setRestaurant=…`) once the guest chose another.
 * Where the path names it, too, the caller gives the new path.
 */
export function useLeaveNamedRestaurant() {
  const { pathname, query, replace } = useRouter();
  return (path = pathname) => {
    const { setRestaurant, ...others } = query;
    if (setRestaurant === undefined && path === pathname) return;
    const rest = new URLSearchParams(others as Record<string, string>).toString();
    replace(`${path}${rest && `?${rest}`}`);
  };
}
