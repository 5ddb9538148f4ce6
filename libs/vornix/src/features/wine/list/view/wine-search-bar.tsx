import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { FloatingLabelInput } from "vornix/widgets/inputs/floating-label-input";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface LocationSearchBoxProps {
  placeholder: string;
  value?: string | null;
  onChangeText: (text: string) => void;
}

/** The text field of a search bar. */
export const LocationSearchBox = ({ placeholder, value, ...field }: LocationSearchBoxProps) => (
  <FloatingLabelInput
    accessibilityLabel={placeholder}
    accessibilityRole="search"
    autoComplete="off"
    autoCorrect={false}
    borderWidth={0}
    clearButtonMode="while-editing"
    fontSize={13}
    fontWeight={500}
    label={placeholder}
    maxLength={32}
    placeholderTextColor="wineListSearchBarInputFieldPlaceholderTextColor"
    px={0}
    returnKeyType="search"
    showLabel={false}
    value={value ?? ""}
    variant="unstyled"
    {...field}
  />
);

interface WineSearchBarProps extends LocationSearchBoxProps {
  onFilterPress?: () => void;
  showFilter?: boolean;
}

export const WineSearchBar = ({ onFilterPress, showFilter = true, ...box }: WineSearchBarProps) => (
  <HStack
    alignItems="center"
    bg="wineListSearchBarBackgroundColor"
    borderBottomWidth={1}
    borderColor="wineListSearchBarDividerColor"
    height="52px"
    pl={4}
  >
    <BrandIcon alt="" height={24} iconName="magnifying-glass-colored" width={24} />
    <Box flex={1} pl={3} pr={2}>
      <LocationSearchBox {...box} />
    </Box>
    {showFilter && (
      <>
        <Box bg="wineListSearchBarDividerColor" height="28px" width="1px" />
        <FilterButton onPress={onFilterPress} />
      </>
    )}
  </HStack>
);

/** The filter button, with the number of active filters. */
const FilterButton = observer(({ onPress }: { onPress?: () => void }) => {
  const count = useStore().wineList?.filterControlsHeaderList.length ?? 0;
  return (
    <Pressable
      accessibilityLabel={count ? `Filter, ${count} chosen` : "Filter"}
      accessibilityRole="button"
      alignItems="center"
      height="52px"
      justifyContent="center"
      onPress={onPress}
      width="56px"
    >
      <BrandIcon alt="" height={20} iconName="filter-controls" width={20} />
      {count > 0 && (
        <Center
          bg="primary.100"
          height="18px"
          minWidth="18px"
          position="absolute"
          px="4px"
          right="8px"
          rounded="full"
          top="8px"
        >
          <Text color="white" fontSize={12} lineHeight={16}>
            {count}
          </Text>
        </Center>
      )}
    </Pressable>
  );
});
