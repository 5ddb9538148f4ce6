import type { BottomCTA } from "../../list/view/wine-list-item";
import type { ShownWine } from "./shown-wine";
import { WineDetails } from "./wine-details";
import { WineDetailsSkeleton } from "./wine-details-skeleton";

interface WineOfRouteProps {
  route?: {
    /** By name, or as a list in this order. */
    params?: { wine?: ShownWine; showBottomCTA?: BottomCTA } | { name: string; value: unknown }[];
  };
  /** The group's pages give it as well, without effect. */
  navigation?: unknown;
}

/** One wine, for pages that hand over all that they were opened with. */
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
