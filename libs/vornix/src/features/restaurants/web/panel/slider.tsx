import { observer } from "mobx-react-lite";
import { useRef } from "react";
import type { View } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { FoundRestaurants } from "../search/found-restaurants";
import { PlaceField } from "../search/place-field";
import { PanelHeader, panelHint, useReportOfFirstSearch } from "./panel-header";

/** The search below the map, in narrow windows. */
export const Slider = observer(function Slider() {
  const settings = useMenuList().orderSettingsModel;
  const handle = useRef<View>(null);
  const search = useRef<View>(null);
  useReportOfFirstSearch();
  return (
    <Box bg="role.card" flex={1}>
      <Box
        ref={handle}
        alignSelf="center"
        bg="themeSectionSeparator"
        borderRadius={2}
        height="4px"
        mt={2}
        tabIndex={-1}
        width="40px"
      />
      <Box ref={search} p={4} space={3} zIndex={100}>
        {settings.isMapVisibleOnMobileSearch || <Box height="8px" />}
        <PanelHeader />
        <PlaceField
          hint={panelHint}
          onToggle={(isOpen) => {
            if (isOpen) return;
            // Takes the focus from the field, which closes the keyboard. The Tab key has already
            // moved it on, to the restaurants.
            const element = search.current as unknown as HTMLElement | null;
            if (element?.contains(document.activeElement)) handle.current?.focus();
            settings.setIsMapVisibleOnMobileSearch(true);
          }}
        />
      </Box>
      <Box flex={1}>
        <FoundRestaurants />
      </Box>
    </Box>
  );
});
