import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";

interface OrderOnlineProps {
  findPath: (hasRestaurant: boolean) => string;
}

/** Redirects the guest to the menu or to the restaurant search. */
export function OrderOnline({ findPath }: OrderOnlineProps) {
  const { restaurantDetails } = useStore().user.sessionDetails ?? {};
  const { replace } = useRouter();
  const path = findPath(Boolean(restaurantDetails?.restaurantNumber));
  useEffect(() => replace(path), [path, replace]);
  return <LoadingSpinner />;
}
