import { observer } from "mobx-react-lite";
import { useRef } from "react";
import type { TextInput } from "react-native";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Input } from "vornix/ui/form/input";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { IconButton } from "vornix/widgets/small/icon-button";
import type { useSearchWords } from "./use-search-words";

interface SearchHeaderProps {
  onClose: () => void;
  words: ReturnType<typeof useSearchWords>;
}

const finger = { alignItems: "center", boxSize: "44px", justifyContent: "center" } as const;

export const SearchHeader = observer(function SearchHeader({ onClose, words }: SearchHeaderProps) {
  const isWide = !useIsNarrow();
  const isWideSite = !useIsPhoneApp() && isWide;
  const { searchInputBoxText: text } = useMenuList().searchModel;
  const { top } = useInsets();
  const field = useRef<TextInput>(null);
  const clear = () => {
    words.clear();
    // A search that opens with its last text has no focus yet.
    field.current?.focus();
  };
  return (
    <Box
      alignItems="center"
      bg="searchHeaderColor"
      pb={2}
      pt={isWideSite ? "24px" : `${top + 8}px`}
      px={2}
    >
      <HStack alignItems="center" space={1} width={isWide ? "71%" : "100%"}>
        {!isWideSite && (
          <Pressable
            accessibilityLabel={t("accessibility.button.menu_search_back_button", "go back")}
            accessibilityRole="button"
            onPress={onClose}
            rounded="full"
            {...finger}
          >
            <BrandIcon alt="" height={28} iconName="arrow-left" width={28} />
          </Pressable>
        )}
        <Input
          accessibilityLabel={t("menu_search_input_placeholder", "Search the Menu")}
          autoCorrect={false}
          autoFocus={!text}
          bg="inputFieldBackgroundColor"
          borderColor="searchBarBorderColor"
          borderWidth={1}
          enterKeyHint="search"
          flex={1}
          InputLeftElement={isWideSite ? <MagnifyingGlass /> : undefined}
          InputRightElement={text ? <ClearButton onPress={clear} /> : undefined}
          onChangeText={words.type}
          placeholder={t("menu_search_input_placeholder", "Search the Menu")}
          ref={field}
          role="searchbox"
          value={text}
          variant="menuSearchInputContainer"
        />
      </HStack>
      {isWideSite && (
        <IconButton
          accessibilityRole="button"
          bg="menuSearchModalCloseIconBg"
          iconColor="menuSearchModalCloseIconColor"
          iconName="close"
          iconSize={18}
          label={t("accessibility.button.close", "Close")}
          onPress={onClose}
          position="absolute"
          right={{ md: "40px", lg: "110px" }}
          top="24px"
        />
      )}
    </Box>
  );
});

const MagnifyingGlass = () => (
  <Box pl={3}>
    <BrandIcon alt="" height={20} iconName="search-icon-grey" width={20} />
  </Box>
);

const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityLabel={t("accessibility.button.clear_search", "Clear the search")}
    accessibilityRole="button"
    onPress={onPress}
    {...finger}
  >
    <BrandIcon alt="" height={16} iconName="close" width={16} />
  </Pressable>
);
