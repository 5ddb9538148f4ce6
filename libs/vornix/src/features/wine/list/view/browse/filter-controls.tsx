/*
 * Draws the active filters as a horizontal row of removable chips, under a line with a button that
 * clears them. The chips come from the wine list store, while the model supplies pairing names and
 * price limits and carries out a removal. Clearing is left to the caller. The same component
 * serves the filter screen and other places, and `fromFilterScreen` changes the colors, the
 * spacing and whether a removal asks to take effect at once.
 */
import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useWineList } from "../../../use-wine";
import type { FilterChip } from "../../wine-filters";
import { wineLabel } from "../wine-label";

interface FilterControlsProps {
  onClearPress: () => void;
  /** True on the filter screen, where changed filters take effect only once they are applied. */
  fromFilterScreen?: boolean;
}

/** The active filters, each with a button to remove it. */
export const FilterControls = observer(function FilterControls(props: FilterControlsProps) {
  const { onClearPress, fromFilterScreen = false } = props;
  const wineList = useWineList();
  const { wineListModel: model } = wineList;
  // A pairing's chip holds a code, so its name is looked up first. A code without a name falls
  // back to the code itself, which wineLabel then formats like other values.
  const labelOf = ({ filterName, value }: FilterChip) =>
    wineLabel((filterName === "PAIRINGS" && model.winePairingCodesAndNames[value]) || value);

  function remove({ filterName, value }: FilterChip) {
    // A price has no single value to take away, so removing it sets the full range: limits of 40
    // and 200 give min 40 and max 200. Without price data both ends are 0.
    const { MIN_LIMIT = 0, MAX_LIMIT = 0 } = model.filters?.PRICE ?? {};
    model.onFilterControlPress(
      filterName === "PRICE" ? { min: MIN_LIMIT, max: MAX_LIMIT } : value,
      filterName,
      !fromFilterScreen,
    );
  }
  return (
    <Box pb={fromFilterScreen ? 4 : 2}>
      <HStack alignItems="center" justifyContent="space-between" pl={4}>
        <Text color={fromFilterScreen ? "white" : "role.body"} fontSize={13}>
          Showing results for:
        </Text>
        <Pressable
          accessibilityRole="button"
          height="44px"
          justifyContent="center"
          onPress={onClearPress}
          px={4}
        >
          <Text
            color={fromFilterScreen ? "white" : "secondary.300"}
            fontSize={13}
            fontWeight={fromFilterScreen ? 700 : 600}
          >
            CLEAR FILTERS
          </Text>
        </Pressable>
      </HStack>
      <ScrollView
        contentContainerStyle={chips}
        flexGrow={0}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        {wineList.filterControlsHeaderList.map((chip) => (
          <Chip
            key={`${chip.filterName} ${chip.value}`}
            label={labelOf(chip)}
            onPress={() => remove(chip)}
          />
        ))}
      </ScrollView>
    </Box>
  );
});

const chips = { gap: 8, paddingHorizontal: 16 };

/**
 * The pressable is 44px high around a 34px box, which leaves 5px above and below that also react
 * to touch.
 */
const Chip = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityLabel={`Remove ${label}`}
    accessibilityRole="button"
    height="44px"
    justifyContent="center"
    onPress={onPress}
  >
    <HStack
      alignItems="center"
      bg="filterControlItemBackgroundColor"
      borderColor="filterControlItemBorderColor"
      borderWidth={1}
      height="34px"
      pl={3}
      pr={2}
      space={1.5}
    >
      <Text color="filterControlItemTextColor" fontSize={13}>
        {label}
      </Text>
      <BrandIcon alt="" height={16} iconName="close-icon-black" width={16} />
    </HStack>
  </Pressable>
);
