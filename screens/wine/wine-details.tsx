import { WineDetails } from "vornix/features/wine/details/view/wine-details";
import { WineDetailsSkeleton } from "vornix/features/wine/details/view/wine-details-skeleton";
import type { Navigator } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";
import { WineHeader } from "../frame/headers/wine-header";

interface WineDetailsScreenProps {
  navigation: Navigator;
  route: Route<"WineDetails">;
}

/** The page of one wine, in the wine list or above another screen. */
export function WineDetailsScreen({ navigation, route: { params } }: WineDetailsScreenProps) {
  const wine = readParam(params, "wine", 0);
  const bottomCTA = readParam(params, "showBottomCTA", 1);
  if (!wine) return <WineDetailsSkeleton showBottomCTAs={bottomCTA} />;
  return (
    <>
      <WineHeader
        navigation={navigation}
        showInfoOnly={Boolean(readParam(params, "showInfoOnly", 2))}
        showRightIcon
        title="Wine Details"
      />
      <WineDetails bottomCTA={bottomCTA} wine={wine} />
    </>
  );
}
