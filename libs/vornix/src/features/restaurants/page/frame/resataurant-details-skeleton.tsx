import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { PageHeader } from "./page-header";
import { RestaurantOutline } from "./restaurant-outline";

/** The outline of a restaurant's page while it loads. Only the way back works. */
export function ResataurantDetailsSkeleton({ goBack }: { goBack?: () => void }) {
  const isPhoneApp = useIsPlatformMobile();
  if (!useIsMobile()) return <LoadingSpinner />;
  return <RestaurantOutline header={isPhoneApp && <PageHeader goBack={goBack} />} />;
}
