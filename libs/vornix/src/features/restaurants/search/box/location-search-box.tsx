import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Platform } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { debounce } from "vornix/foundation/timing";
import { useLatest } from "vornix/ui/elements/use-latest";
import { Input } from "vornix/ui/form/input";
import { IconButton } from "vornix/widgets/small/icon-button";
import { searchTyped } from "../find-restaurants";
import { resultsId } from "./results-id";

export interface LocationSearchBoxProps {
  /** The search has begun. */
  removeInputFocus?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** The text was emptied. */
  closeDropDown?: () => void;
  placeholder?: string;
}

/** A suggestion that is pressed takes the focus, but the guest is still searching. */
const staysInSearch = (event?: unknown) => {
  const { relatedTarget } = (event as { nativeEvent?: FocusEvent })?.nativeEvent ?? {};
  return Boolean((relatedTarget as Element | null)?.closest?.(`#${resultsId}`));
};

const BETWEEN_SUGGESTIONS = 500;

/** The field for the place around which restaurants are searched. */
export const LocationSearchBox = observer(function LocationSearchBox(
  props: LocationSearchBoxProps,
) {
  const root = useStore();
  const menuList = useMenuList();
  const settings = menuList.orderSettingsModel;
  // A guest who signs in gets another store.
  const latest = useLatest(menuList);
  const [suggest] = useState(() =>
    debounce(
      (text: string) => inBackground(latest.current.searchAddressSuggestions(text)),
      BETWEEN_SUGGESTIONS,
    ),
  );
  const { locationSearchString: text } = settings;

  function change(typed: string) {
    settings.locationSearchString = typed;
    suggest(typed);
  }
  function clear() {
    settings.locationSearchString = "";
    settings.clearAddressSuggestionsData();
    props.closeDropDown?.();
  }
  return (
    <Input
      accessibilityLabel={t("accessibility.text.location_search", "City, State, or Zip")}
      autoComplete="off"
      autoCorrect={false}
      bg="transparent"
      enterKeyHint="search"
      flex={1}
      fontSize={Platform.OS === "android" ? 14 : 16}
      fontWeight={500}
      InputRightElement={text ? <ClearButton onPress={clear} /> : undefined}
      maxLength={32}
      minHeight="44px"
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
        // A text that was left half typed, as when something came over the field for a moment.
        if (text) suggest(text);
      }}
      onSubmitEditing={() => {
        props.removeInputFocus?.();
        searchTyped(root);
      }}
      pl={2}
      placeholder={props.placeholder ?? "City, State, or Zip"}
      role="searchbox"
      value={text}
      variant="unstyled"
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
