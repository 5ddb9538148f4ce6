import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import type { PressableProps } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";

/** The props of the buttons that open the groups within an option. */
export interface ExpandControlProps extends PressableProps {
  /** The option's name. */
  name?: string;
  isExpanded: boolean;
}

const labelOf = (name = "") =>
  t("accessibility.button.option_choices", `choices for ${name}`, { name });
const dots = ["top", "middle", "bottom"];

export const ListItemAccordion = ({ name, isExpanded, ...button }: ExpandControlProps) => (
  <Button
    accessibilityLabel={labelOf(name)}
    aria-expanded={isExpanded}
    borderRadius={4}
    p={0}
    boxSize={12}
    variant="unstyled"
    {...button}
  >
    <ArrowIcon direction={isExpanded ? "up" : "down"} height={11} stroke="#8C8C8C" width={5} />
  </Button>
);

export const ThreeDotButton = ({ name, isExpanded, ...button }: ExpandControlProps) => (
  <Button
    accessibilityLabel={labelOf(name)}
    aria-expanded={isExpanded}
    borderRadius={4}
    p={0}
    boxSize={10}
    variant="ghost"
    {...button}
  >
    <VStack space={0.5}>
      {dots.map((dot) => (
        <Box key={dot} bg="#8C8C8C" borderRadius="full" boxSize={1.5} />
      ))}
    </VStack>
  </Button>
);
