import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import type { ConfigOptionView } from "../../../item/views";

interface TemperatureInfoProps {
  options: readonly ConfigOptionView[];
  /** Whether the temperature is chosen within an option, not for the whole dish. */
  isChild: boolean;
  /** Whether the guest orders ahead for a meal at the restaurant. */
  isDipo: boolean;
}

/** The name and description of the selected temperature. */
export function TemperatureInfo({ options, isChild, isDipo }: TemperatureInfoProps) {
  const isNarrow = useIsNarrow();
  const chosen = options.find(({ isSelected }) => isSelected);
  if (!chosen) return isNarrow || isChild ? null : <Text>Temperature not selected</Text>;
  const { skuDisplayName, description, selectionDisplayName } = chosen;
  return (
    <Box isChild={isChild} variant="tempDescriptionBox">
      <Text
        color="tempSilderText"
        fontFamily="headingSecondary"
        fontSize="2xl"
        textTransform="uppercase"
      >
        {skuDisplayName}
      </Text>
      {Boolean(description) && description !== skuDisplayName && <Text mt={1}>{description}</Text>}
      {Boolean(selectionDisplayName) && !isDipo && (
        <Box
          bg="background.100"
          borderColor="themeSectionSeparator"
          borderWidth={1}
          mt={2}
          p={2}
          radiusValue={10}
          variant="borderRadiusValue"
        >
          <Text>{selectionDisplayName}</Text>
        </Box>
      )}
    </Box>
  );
}
