import { hasText, t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { startCase } from "./state-select";

interface StateHeadingProps {
  state: string;
  isInSearch: boolean;
  /** True if one state is selected instead of all. */
  isAlone: boolean;
}

export function StateHeading({ state, isInSearch, isAlone }: StateHeadingProps) {
  const isExplained = isInSearch && isAlone && hasText("label.ls.locations_in");
  const words = isExplained ? t("label.ls.locations_in", "Locations in") : "";
  return (
    <Box pb={1} pt={5} px={5}>
      <Text isLocationSearchPage={isInSearch} role="heading" variant="allLocationsText">
        {`${words} ${startCase(state)}`.trim()}
      </Text>
    </Box>
  );
}
