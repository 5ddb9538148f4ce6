import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import type { Selection } from "../../search/list/locations-list";
import { FoundRestaurants } from "../search/found-restaurants";
import { PlaceField } from "../search/place-field";
import { MyLocations } from "./my-locations";
import { PanelHeader, panelHint, useReportOfFirstSearch } from "./panel-header";

/** The search in wide windows: a column with the field and the results. */
export const SliderDesktop = observer(function SliderDesktop(selection: Selection) {
  const { showMyLocations } = useMenuList().orderSettingsModel;
  useReportOfFirstSearch();
  return (
    <Box bg="role.card" width="420px">
      {showMyLocations ? (
        <MyLocations />
      ) : (
        <>
          <Box p={4} space={3} zIndex={100}>
            <PanelHeader />
            <PlaceField hint={selection.onSelectLocation ? undefined : panelHint} />
          </Box>
          <Divider bg="themeSectionSeparator" />
          <Box flex={1}>
            <FoundRestaurants {...selection} />
          </Box>
        </>
      )}
    </Box>
  );
});
