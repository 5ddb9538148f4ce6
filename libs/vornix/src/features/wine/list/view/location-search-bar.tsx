import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface LocationSearchBarProps {
  locationName?: string;
  onChange: () => void;
  /** Shows an outline instead of a filled background. */
  outline?: boolean;
}

const looks = {
  filled: {
    ground: "wineListLocationSearchBarBackgroundColor",
    pin: "location-pin-bold",
    name: "wineListLocationSearchBarLocationColor",
    change: "wineListLocationSearchBarChangeTextColor",
    divider: "wineListSearchBarDividerColor",
  },
  outline: {
    ground: "transparent",
    pin: "location",
    name: "role.text",
    change: "primary.100",
    divider: "role.line",
  },
} as const;

/** The current restaurant, with a button to choose another one. */
export function LocationSearchBar({ locationName, onChange, outline }: LocationSearchBarProps) {
  const look = looks[outline ? "outline" : "filled"];
  return (
    <HStack
      alignItems="center"
      bg={look.ground}
      borderColor={look.divider}
      borderWidth={outline ? 1 : 0}
      height="44px"
    >
      <Box px={3}>
        <BrandIcon alt="" height={20} iconName={look.pin} width={20} />
      </Box>
      <Box bg={look.divider} height="24px" width="1px" />
      <Text color={look.name} flex={1} fontSize={14} noOfLines={1} px={3}>
        {locationName}
      </Text>
      <Pressable
        accessibilityLabel="Change restaurant"
        accessibilityRole="button"
        height="44px"
        justifyContent="center"
        onPress={onChange}
        px={4}
      >
        <Text color={look.change} fontSize={14} fontWeight={600}>
          Change
        </Text>
      </Pressable>
    </HStack>
  );
}
