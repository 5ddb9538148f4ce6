import type { BottomCTA } from "../../list/view/wine-list-item";
import type { ShownWine } from "./shown-wine";
import { WineDetails } from "./wine-details";
import { WineDetailsSkeleton } from "./wine-details-skeleton";

interface WineOfRouteProps {
  route?: {
    /** An object, or a list in the order `wine`, `showBottomCTA`. */
    params?: { wine?: ShownWine; showBottomCTA?: BottomCTA } | { name: string; value: unknown }[];
  };
  /** Not used, but the group's own pages may pass it. */
  navigation?: unknown;
}

/** A wine's page, for callers that pass the whole route. */
export function WineOfRoute({ route }: WineOfRouteProps) {
  const { params = {} } = route ?? {};
  const [wine, bottomCTA] = Array.isArray(params)
    ? params.map(({ value }) => value)
    : [params.wine, params.showBottomCTA];
  return wine ? (
    <WineDetails bottomCTA={bottomCTA as BottomCTA} wine={wine as ShownWine} />
  ) : (
    <WineDetailsSkeleton showBottomCTAs={bottomCTA as BottomCTA} />
  );
}
