import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { NoRestaurants } from "../../search/empty/no-restaurants";
import { LocationsList, type LocationsListProps } from "../../search/list/locations-list";
import { useShownRestaurants } from "../../search/shown-restaurants";

/** The search results, or a message if there are none. */
export const FoundRestaurants = observer(function FoundRestaurants(props: LocationsListProps) {
  const settings = useMenuList().orderSettingsModel;
  const { isLocationsListLoading, locationSearchLabel } = settings;
  const found = useShownRestaurants();
  if (isLocationsListLoading) {
    return (
      <Center py={10}>
        <Spinner accessibilityLabel="Loading locations lists" size="lg" />
      </Center>
    );
  }
  if (found.length) return <LocationsList {...props} />;
  return <NoRestaurants locationLabel={locationSearchLabel} restLength={0} />;
});
