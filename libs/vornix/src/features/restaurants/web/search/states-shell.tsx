import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { BRAND_RULE_TABLE } from "vornix/foundation/brands/rule-table";
import { WEB_LOCATION_SEARCH_TAB_NAMES } from "vornix/foundation/restaurant-constants";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { groupByState } from "../../order-settings/state-groups";
import { StateField } from "../../search/by-state/state-field";
import { StateHeading } from "../../search/by-state/state-heading";
import { NewLocationsLink } from "../../search/empty/new-locations-link";
import { SearchTabs } from "../page/search-tabs";
import { CardShell } from "./card-shell";

/** The number of states that the shell shows at most. */
const LONG = 8;

const ignore = () => {};

interface StatesShellProps {
  attributes?: Partial<AppAttributes> | null;
  restaurants: readonly ListedRestaurant[];
}

/** The shell of the search by state. */
export function StatesShell({ attributes, restaurants }: StatesShellProps) {
  const { push } = useRouter();
  const maxHeight = `calc(100svh - ${useHeaderHeight()})`;
  const hasCover = BRAND_RULE_TABLE[attributes?.currentConceptCode ?? ""]?.showBgCoverImage;
  const groups = groupByState(
    restaurants,
    t("label.locationsearch.i18nlist", "International Locations"),
  );
  return (
    <Box bg="locationListBgColor" flex={1} maxHeight={maxHeight} overflow="hidden">
      {hasCover && <BrandBackdrop fileName="cover-bg-img" />}
      <SearchTabs chosen={WEB_LOCATION_SEARCH_TAB_NAMES.NEARBY} />
      <StateField isDisabled isInSearch onChange={ignore} stateNames={[]} value="all" />
      <NewLocationsLink open={push} />
      <Box bg={hasCover ? "transparent" : "allLocationsLSPageBg"}>
        {groups.slice(0, LONG).map(({ state, restaurants }) => (
          <Box key={state}>
            <StateHeading isAlone={false} isInSearch state={state} />
            {restaurants.map((restaurant) => (
              <CardShell
                key={restaurant.restaurantNumber}
                attributes={attributes}
                restaurant={restaurant}
              />
            ))}
          </Box>
        ))}
      </Box>
    </Box>
  );
}
