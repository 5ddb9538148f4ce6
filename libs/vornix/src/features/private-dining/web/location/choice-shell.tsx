import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { fixedInWindow } from "vornix/widgets/layout/window-position";
import { listByState } from "../model/by-state";
import { ChoiceHead, StateChoice } from "./choice-head";
import { StateSection } from "./state-section";

/** The shell lists at most this many states, enough to fill a phone's screen. */
const LONG = 10;

const ignore = () => {};

/** The shell of the dialog to choose a restaurant. Like the dialog, it fills the window. */
export const ChoiceShell = ({ restaurants }: { restaurants?: readonly RestaurantRecord[] }) => (
  <Box
    bg="preferredLocationModalContentColor"
    overflow="hidden"
    top={0}
    zIndex={2}
    {...fixedInWindow}
  >
    <ChoiceHead />
    <StateChoice isDisabled onChange={ignore} stateNames={[]} value="all" />
    {restaurants ? (
      listByState(restaurants)
        .slice(0, LONG)
        .map((section) => <StateSection key={section.stateName} {...section} />)
    ) : (
      <Center flex={1}>
        <Spinner accessibilityLabel="Loading restaurants" color="gray.500" size="lg" />
      </Center>
    )}
  </Box>
);
