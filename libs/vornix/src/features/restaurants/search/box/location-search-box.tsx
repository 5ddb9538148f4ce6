import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { debounce } from "vornix/foundation/timing";
import { useLatest } from "vornix/ui/elements/use-latest";
import { IconButton } from "vornix/widgets/small/icon-button";
import { searchTyped } from "../find-restaurants";
import { PlaceInput } from "./place-input";
import { resultsId } from "./results-id";

export interface LocationSearchBoxProps {
  /** Called when the guest submits the text. */
  removeInputFocus?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Called when the guest presses the clear button. */
  closeDropDown?: () => void;
  placeholder?: string;
}

/** True if the focus has moved into the list of suggestions. */
const staysInSearch = (event?: unknown) => {
  const { relatedTarget } = (event as { nativeEvent?: FocusEvent })?.nativeEvent ?? {};
  return Boolean((relatedTarget as Element | null)?.closest?.(`#${resultsId}`));
};

const BETWEEN_SUGGESTIONS = 500;

/** The text field for the place to search around. */
export const LocationSearchBox = observer(function LocationSearchBox(
  props: LocationSearchBoxProps,
) {
  const root = useStore();
  const menuList = useMenuList();
  const settings = menuList.orderSettingsModel;
  // The menu store may be replaced while the field is open.
  const latest = useLatest(menuList);
  const [suggest] = useState(() =>
    debounce(
      (text: string) => inBackground(latest.current.searchAddressSuggestions(text)),
      BETWEEN_SUGGESTIONS,
    ),
  );
  const { locationSearchString: text } = settings;

  /** Cancels a pending request for suggestions, because it would cover the page for nothing. */
  const cancelSuggestions = () => suggest("");

  function change(typed: string) {
    settings.locationSearchString = typed;
    suggest(typed);
  }
  function clear() {
    settings.locationSearchString = "";
    cancelSuggestions();
    settings.clearAddressSuggestionsData();
    props.closeDropDown?.();
  }
  return (
    <PlaceInput
      InputRightElement={text ? <ClearButton onPress={clear} /> : undefined}
      onBlur={(event?: unknown) => {
        if (staysInSearch(event)) return;
        props.onBlur?.();
        settings.setIsMapVisibleOnMobileSearch(true);
      }}
      onChangeText={change}
      onFocus={() => {
        props.onFocus?.();
        settings.clearAddressSuggestionsData();
        settings.setIsMapVisibleOnMobileSearch(false);
        // Loads the suggestions again for a text that is still in the field.
        if (text) suggest(text);
      }}
      onSubmitEditing={() => {
        props.removeInputFocus?.();
        cancelSuggestions();
        searchTyped(root);
      }}
      placeholder={props.placeholder ?? "City, State, or Zip"}
      value={text}
    />
  );
});

const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    iconName="close"
    iconSize={18}
    label={t("accessibility.button.clear_search", "Clear the search")}
    onPress={onPress}
  />
);
