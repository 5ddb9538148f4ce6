import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { RestaurantsByState } from "../../search/by-state/restaurants-by-state";
import { useIsByState } from "../../search/use-is-by-state";
import { LocationSelectionModal } from "./location-selection-modal";
import { LocationSelectionModalDesktop } from "./location-selection-modal-desktop";
import { MyLocations } from "./my-locations";
import { PanelWindow } from "./panel-window";

/** The panel to find a restaurant. */
export const LocationSelection = observer(function LocationSelection() {
  const { showMyLocations } = useMenuList().orderSettingsModel;
  const isByState = useIsByState();
  const isNarrow = useIsNarrow();
  if (isByState) return <AllLocationsByState />;
  return (
    <PanelWindow>
      {isNarrow && showMyLocations && <MyLocations />}
      {isNarrow && !showMyLocations && <LocationSelectionModal />}
      {!isNarrow && <LocationSelectionModalDesktop />}
    </PanelWindow>
  );
});

/** The panel for brands that list their restaurants by state. */
export const AllLocationsByState = () => (
  <PanelWindow>
    <RestaurantsByState />
  </PanelWindow>
);
