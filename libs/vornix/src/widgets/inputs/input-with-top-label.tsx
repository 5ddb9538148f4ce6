import { useEffect, useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import type { TextFieldProps } from "vornix/ui/form/text-field";
import type { Color } from "vornix/ui/style/style-types";

interface InputWithTopLabelProps extends TextFieldProps {
  textValue?: string;
  label?: string;
  inputPlaceholder?: string;
  borderColor?: Color;
  labelColor?: Color;
  inputFieldBGColor?: Color;
}

const isPresent = (text?: string | null) => text !== undefined && text !== null;

export function InputWithTopLabel(props: InputWithTopLabelProps) {
  const { textValue, label, inputPlaceholder, onChangeText, ...input } = props;
  const {
    borderColor = "#000000",
    labelColor = "#000000",
    inputFieldBGColor = "#FFFFFF",
    ...field
  } = input;
  const [isLabelled, setIsLabelled] = useState(isPresent(textValue));
  useEffect(() => setIsLabelled(isPresent(textValue)), [textValue]);

  return (
    <Box
      bg={inputFieldBGColor}
      borderColor={borderColor}
      borderWidth={1}
      px={3}
      py={1.5}
      radiusValue={8}
      variant="borderRadiusValue"
    >
      {isLabelled && (
        <Text aria-hidden color={labelColor} fontSize={11} fontWeight={400} lineHeight={14}>
          {label}
        </Text>
      )}
      <Input
        accessibilityLabel={label}
        fontSize={16}
        height={isLabelled ? "24px" : "38px"}
        onBlur={() => setIsLabelled(Boolean(textValue))}
        onChangeText={onChangeText}
        onFocus={() => setIsLabelled(true)}
        placeholder={isLabelled ? "" : inputPlaceholder}
        value={textValue ?? ""}
        variant="unstyled"
        {...field}
      />
    </Box>
  );
}
