import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { SearchShell } from "../search/search-shell";
import { ChoicesShell } from "./choices-shell";

interface PickerShellProps {
  attributes?: Partial<AppAttributes> | null;
  hasRestaurant: boolean;
  /** Those to choose from, in brands that list them by state. */
  restaurants?: readonly ListedRestaurant[];
}

/** A page before the stores are there that begins with the choice of a restaurant, unless the guest has one. */
export function PickerShell({ attributes, hasRestaurant, restaurants }: PickerShellProps) {
  const isNarrow = useIsNarrow();
  if (hasRestaurant) return <LoadingSpinner />;
  if (restaurants && isNarrow) return <ChoicesShell restaurants={restaurants} />;
  return <SearchShell attributes={attributes} top="71px" />;
}
