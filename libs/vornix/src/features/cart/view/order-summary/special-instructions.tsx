import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";

interface SpecialInstructionsProps {
  title: string;
  subTitle: string;
  /** Set if the note is inside a card. */
  style?: unknown;
}

/** A note on an order, such as the guest's instructions, with a title. */
export function SpecialInstructions({ title, subTitle, style }: SpecialInstructionsProps) {
  const ground = "confirmationSpecialInstructionsBg";
  return (
    <Box mb={style ? 0 : { lg: 4 }} mx={style ? 0 : { lg: 4 }}>
      <Box bg={style ? ground : { base: ground, lg: "transparent" }} px={4} py={2}>
        <Text variant="confirmationSpecialInstructionTitle">{title}</Text>
      </Box>
      <Box px={4} py={2}>
        <Text variant="confirmationSpecialInstructionSubTitle">{subTitle}</Text>
      </Box>
    </Box>
  );
}
