import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TwoRadioButtons } from "vornix/widgets/dates/two-radio-buttons";
import { question } from "../text-styles";

interface YesNoQuestionProps {
  children: ReactNode;
  /** Null if there is no answer yet. */
  answer: boolean | null;
  onAnswer: (answer: boolean) => void;
}

export const YesNoQuestion = ({ children, answer, onAnswer }: YesNoQuestionProps) => (
  <HStack alignItems="center" justifyContent="space-between" role="radiogroup" space={3}>
    <Box flex={1}>
      <Text {...question}>{children}</Text>
    </Box>
    <Box width="124px">
      <TwoRadioButtons
        firstName="No"
        firstOnPress={() => onAnswer(false)}
        firstValue={answer === false}
        secondName="Yes"
        secondOnPress={() => onAnswer(true)}
        secondValue={answer === true}
      />
    </Box>
  </HStack>
);
