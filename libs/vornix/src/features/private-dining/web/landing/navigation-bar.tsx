import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { Stack } from "vornix/ui/elements/stack";
import { useHeaderHeight } from "vornix/widgets/hooks/use-header-height";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { usePrivateDining } from "../use-private-dining";
import { MenuDropdown } from "./menu-dropdown";
import { MenuTabs } from "./menu-tabs";
import { PDLocationHeader } from "./pd-location-header";

export interface CurrentRoute {
  currentRoute: string;
}

/** The chosen restaurant, and the navigation between the pages about private dining. */
export const NavigationBar = observer(function NavigationBar({ currentRoute }: CurrentRoute) {
  const { selectedRestDetails } = usePrivateDining().privateDiningModel;
  const top = useHeaderHeight();
  const isChosen = Boolean(selectedRestDetails?.restaurantNumber);
  if (useIsNarrow()) {
    return (
      <Box _web={{ position: "sticky" }} id="nav-container" top={top} zIndex={1}>
        <PDLocationHeader />
        {isChosen ? <MenuDropdown currentRoute={currentRoute} /> : null}
      </Box>
    );
  }
  return (
    <Stack
      alignItems={{ base: "flex-start", lg: "center" }}
      bg="pdLandingMenuTabBg"
      direction={{ base: "column", lg: "row" }}
      justifyContent="space-between"
      px={10}
      py={3}
      space={{ base: 2, lg: 6 }}
    >
      <PDLocationHeader />
      {isChosen ? <MenuTabs currentRoute={currentRoute} /> : null}
    </Stack>
  );
});
