import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { LocationSearchResults, type LocationSearchResultsProps } from "./location-search-results";

/** The drop-down list below a field for a place. */
export const PlaceDropDown = observer(function PlaceDropDown(props: LocationSearchResultsProps) {
  const { isSearchResultsLoading } = useMenuList().orderSettingsModel;
  return (
    <Box
      bg="role.card"
      borderRadius={7}
      left={0}
      maxHeight="320px"
      overflow="hidden"
      position="absolute"
      right={0}
      shadow={5}
      top="50px"
    >
      {isSearchResultsLoading ? (
        <Center height="75px">
          <Spinner accessibilityLabel="Loading locations lists" />
        </Center>
      ) : (
        <LocationSearchResults {...props} />
      )}
    </Box>
  );
});
