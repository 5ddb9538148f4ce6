import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
import { SearchShell } from "../search/search-shell";
import { ChoicesShell } from "./choices-shell";

interface PickerShellProps {
  attributes?: Partial<AppAttributes> | null;
  hasRestaurant: boolean;
  /** The prefetched restaurants, for brands that list them by state. */
  restaurants?: readonly ListedRestaurant[];
}

/** The shell of a page that asks guests without a restaurant to choose one first. */
export function PickerShell({ attributes, hasRestaurant, restaurants }: PickerShellProps) {
  const isNarrow = useIsNarrow();
  if (hasRestaurant) return <LoadingSpinner />;
  if (restaurants && isNarrow) return <ChoicesShell restaurants={restaurants} />;
  return <SearchShell attributes={attributes} top="71px" />;
}
