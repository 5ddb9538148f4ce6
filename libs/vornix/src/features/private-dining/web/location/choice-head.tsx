import {
  StateSelect,
  type StateSelectProps,
} from "vornix/features/restaurants/search/by-state/state-select";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** The header above the choice of a restaurant. */
export const ChoiceHead = () =>
  useIsNarrow() ? (
    <Center bg="headerBackgroundTop" height="72px" px={12}>
      <Text color="pageHeaderText" role="heading" variant="privateDiningLocationModalHeaderText">
        Find a Restaurant
      </Text>
    </Center>
  ) : (
    <Center bg="headerBackground" height="77px">
      <Box variant="pd_select_restaurant_brand_logo">
        <BrandIcon alt="" fill="pageHeaderLogo" height="100%" iconName="brand-logo" width="100%" />
      </Box>
    </Center>
  );

type StateChoiceProps = Pick<StateSelectProps, "isDisabled" | "onChange" | "stateNames" | "value">;

/** The select field for the state whose restaurants are listed. */
export const StateChoice = (props: StateChoiceProps) => (
  <Box variant="privateDiningLocationDropdownBox">
    <Box variant="privateDiningLocationDropdownSelectBox">
      <StateSelect
        allStatesKey="label.preferredlocation.dropdown.title"
        placeholder="All States"
        radiusSlot="privateDiningDropdownRadius"
        {...props}
      />
    </Box>
  </Box>
);
