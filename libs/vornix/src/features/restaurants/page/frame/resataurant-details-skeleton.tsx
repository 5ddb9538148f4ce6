import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { PageHeader } from "./page-header";
import { RestaurantOutline } from "./restaurant-outline";

/** A placeholder for a restaurant's page: grey blocks in narrow windows, a spinner in wide ones. */
export function ResataurantDetailsSkeleton({ goBack }: { goBack?: () => void }) {
  const isPhoneApp = useIsPhoneApp();
  if (!useIsNarrow()) return <LoadingSpinner />;
  return <RestaurantOutline header={isPhoneApp && <PageHeader goBack={goBack} />} />;
}
