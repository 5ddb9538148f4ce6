import { Box } from "../elements/box";
import { Glyph } from "../overlay/glyph";
import type { Color } from "../style/style-types";
import { useToken } from "../style/use-token";

const sizes: Partial<Record<string, string>> = { sm: "16px", md: "20px", lg: "24px" };

interface ChoiceMarkProps {
  shape: "box" | "circle";
  isChecked: boolean;
  isInvalid: boolean;
  size: unknown;
  colorScheme?: string;
}

/** The box or the circle beside a choice. */
export function ChoiceMark({ shape, isChecked, isInvalid, size, colorScheme }: ChoiceMarkProps) {
  const scale = colorScheme ?? "primary";
  const [strong, only] = useToken("colors", [`${scale}.600`, `${scale}.100`]);
  const accent = (strong ?? only) as Color;
  const corners = useToken<number | string>("components.Checkbox.baseStyle", "borderRadius", "sm");
  const boxSize = sizes[String(size)] ?? "20px";
  const isFilled = isChecked && shape === "box";
  return (
    <Box
      alignItems="center"
      bg={isFilled ? accent : "white"}
      borderColor={isInvalid ? "red.600" : isChecked ? accent : "gray.500"}
      borderWidth={2}
      boxSize={boxSize}
      justifyContent="center"
      pointerEvents="none"
      rounded={shape === "box" ? corners : "full"}
    >
      {isFilled && <Glyph boxSize="100%" color="white" name="check" />}
      {isChecked && shape === "circle" && <Box bg={accent} boxSize="50%" rounded="full" />}
    </Box>
  );
}
