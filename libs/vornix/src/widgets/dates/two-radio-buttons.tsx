import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Stack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";

interface TwoRadioButtonsProps {
  firstName: string;
  secondName: string;
  firstValue?: boolean;
  secondValue?: boolean;
  firstOnPress?: () => void;
  secondOnPress?: () => void;
  /** Puts the choices one below the other, close together. */
  isTogoBag?: boolean;
  /** Puts the choices one below the other, with more space. */
  isSecondOnNextLine?: boolean;
}

export function TwoRadioButtons(props: TwoRadioButtonsProps) {
  const { isTogoBag = false, isSecondOnNextLine = false } = props;
  const isStacked = isTogoBag || isSecondOnNextLine;
  const layout = { textGap: isSecondOnNextLine ? 4 : 2, endGap: isTogoBag ? 4 : 0 };
  return (
    <Stack
      direction={isStacked ? "column" : "row"}
      flexWrap={isStacked ? undefined : "wrap"}
      justifyContent="space-between"
      space={isSecondOnNextLine ? 5 : 2}
    >
      <Choice
        isChosen={props.firstValue}
        name={props.firstName}
        onPress={props.firstOnPress}
        {...layout}
      />
      <Choice
        isChosen={props.secondValue}
        name={props.secondName}
        onPress={props.secondOnPress}
        {...layout}
      />
    </Stack>
  );
}

interface ChoiceProps {
  name: string;
  isChosen?: boolean;
  onPress?: () => void;
  textGap: number;
  endGap: number;
}

const Choice = ({ name, isChosen = false, onPress, textGap, endGap }: ChoiceProps) => (
  <Pressable
    accessibilityRole="radio"
    alignItems="center"
    aria-checked={isChosen}
    direction="row"
    flexShrink={1}
    gap={textGap}
    hitSlop={10}
    onPress={onPress}
    pr={endGap}
  >
    <Box
      alignItems="center"
      bg="backgroundWhite"
      borderColor="checkoutRadioButtonBorderColor"
      borderWidth={1}
      boxSize="20px"
      justifyContent="center"
      rounded="full"
    >
      {isChosen && <Box bg="primary.100" boxSize="12px" rounded="full" />}
    </Box>
    <Text flexShrink={1} fontSize={16} fontWeight={300} variant="topUnitPaddingText">
      {name}
    </Text>
  </Pressable>
);
