import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { listByState } from "../model/by-state";
import { ChoiceHead, StateChoice } from "./choice-head";
import { StateSection } from "./state-section";

/** As many states as the highest phone shows. */
const LONG = 10;

const ignore = () => {};

/** The choice of a restaurant before the stores are there. It fills the window, as it does later. */
export const ChoiceInWaiting = ({ restaurants }: { restaurants?: readonly RestaurantRecord[] }) => (
  <Box
    _web={{ position: "fixed" }}
    bg="preferredLocationModalContentColor"
    bottom={0}
    left={0}
    overflow="hidden"
    right={0}
    top={0}
    zIndex={2}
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
