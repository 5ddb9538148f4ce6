import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import { useRouter } from "vornix/widgets/hooks/use-router";
import { fixedInWindow } from "vornix/widgets/layout/window-position";
import { groupByState } from "../../order-settings/state-groups";
import { restaurantPath } from "../../restaurant-path";
import { ChoiceHeading } from "../../search/picker/choice-heading";
import { ChoiceRow, isOfPartner } from "../../search/picker/choice-row";
import { PreferredLocationDropdown } from "../../search/picker/preferred-location-dropdown";

/** The number of states that the shell shows at most. */
const LONG = 10;

const ignore = () => {};

/** The shell of the picker's list by state. Its "SELECT" buttons already work. */
export function ChoicesShell({ restaurants }: { restaurants: readonly ListedRestaurant[] }) {
  const { pathname, push } = useRouter();
  return (
    <Box bg="preferredLocationModalContentColor" overflow="hidden" top="88px" {...fixedInWindow}>
      <PreferredLocationDropdown
        isLocationsListLoading
        allStatesList={[]}
        handleSelectedLocationStateChange={ignore}
        selectedLocationState="all"
      />
      {groupByState(restaurants)
        .slice(0, LONG)
        .map(({ state, restaurants }) => (
          <Box key={state}>
            <ChoiceHeading state={state} />
            {restaurants.map((restaurant) => {
              const openPage = () => push(restaurantPath(restaurant));
              const choose = () => push(`${pathname}?setRestaurant=${restaurant.restaurantNumber}`);
              return (
                <Box key={restaurant.restaurantNumber} px={6}>
                  <ChoiceRow
                    openPage={openPage}
                    restaurant={restaurant}
                    select={isOfPartner(restaurant) ? openPage : choose}
                  />
                </Box>
              );
            })}
          </Box>
        ))}
    </Box>
  );
}
