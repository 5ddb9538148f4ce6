import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Keyboard } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { NewLocationsBanner } from "../empty/new-locations-banner";
import { findGuest } from "../find-restaurants";
import { LocationSearchThreeTabs } from "./location-search-three-tabs";
import { PlaceDropDown } from "./place-drop-down";
import { ThreeTabsLocationSearchBar } from "./search-bars";

interface SearchBesideTabsProps {
  /** Called when the list below the field opens. */
  onOpen: () => void;
}

/** The search field beside the tabs, for tablets. */
export const SearchBesideTabs = observer(function SearchBesideTabs({
  onOpen,
}: SearchBesideTabsProps) {
  const root = useStore();
  const menuList = useMenuList();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <Box zIndex={100}>
      <HStack zIndex={1}>
        <Box ml={4} width="45%">
          <ThreeTabsLocationSearchBar
            closeDropDown={close}
            onBlur={close}
            onFocus={() => {
              menuList.showSearchThisArea = false;
              setIsOpen(true);
              onOpen();
            }}
            removeInputFocus={close}
          />
          {isOpen && (
            <PlaceDropDown
              onSearchCurrentLocation={() => void findGuest(root)}
              removeInputFocus={() => {
                Keyboard.dismiss();
                close();
              }}
            />
          )}
        </Box>
        <Box flex={1}>
          <LocationSearchThreeTabs />
        </Box>
      </HStack>
      <NewLocationsBanner />
    </Box>
  );
});
