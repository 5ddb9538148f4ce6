import { useRouter } from "vornix/widgets/hooks/use-router";

/**
 * Returns a function that removes `setRestaurant` from the page's URL. It can also replace the
 * path.
 */
export function useClearRestaurantParam() {
  const { pathname, query, replace } = useRouter();
  return (path = pathname) => {
    const { setRestaurant, ...others } = query;
    if (setRestaurant === undefined && path === pathname) return;
    const rest = new URLSearchParams(others as Record<string, string>).toString();
    replace(`${path}${rest && `?${rest}`}`);
  };
}
