import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import type { View } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { useDismiss } from "vornix/widgets/kv/use-dismiss";
import { LocationSearchBox } from "../../search/box/location-search-box";
import { PlaceDropDown } from "../../search/box/place-drop-down";
import { useBrowserEvents } from "../map/use-browser-events";
import { moveByArrows } from "./move-by-arrows";
import { PlaceFieldFrame, placeHint } from "./place-field-frame";
import { searchAroundGuest } from "./search-around-guest";

const keys = ["keydown"];

interface PlaceFieldProps {
  /** Called when the list below the field opens or closes. */
  onToggle?: (isOpen: boolean) => void;
  /** The field's placeholder. */
  hint?: string;
}

/** The field for a place, with a drop-down list of suggestions and earlier searches. */
export const PlaceField = observer(function PlaceField({ onToggle, hint }: PlaceFieldProps) {
  const root = useStore();
  const menuList = useMenuList();
  const box = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const toggle = (next: boolean) => {
    setIsOpen(next);
    onToggle?.(next);
  };
  const close = () => toggle(false);
  useBrowserEvents(box, keys, moveByArrows);
  useDismiss(box, isOpen, close);
  return (
    <Box ref={box} zIndex={100}>
      <PlaceFieldFrame>
        <LocationSearchBox
          closeDropDown={close}
          onFocus={() => {
            menuList.showSearchThisArea = false;
            toggle(true);
          }}
          placeholder={hint ?? placeHint()}
          removeInputFocus={close}
        />
      </PlaceFieldFrame>
      {isOpen && (
        <PlaceDropDown
          onSearchCurrentLocation={() => void searchAroundGuest(root)}
          removeInputFocus={close}
        />
      )}
    </Box>
  );
});
