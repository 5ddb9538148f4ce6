import type { IconName } from "vornix/assets/icon-names";
import type { BoxProps } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import type { KitProps } from "vornix/ui/style/style-types";
import { BrandIcon } from "./brand-icon";

interface SvgWithCenteredTextProps extends BoxProps {
  iconName: IconName;
  textData: string;
  fontSize?: KitProps["fontSize"];
  textColor?: KitProps["color"];
  fontWeight?: KitProps["fontWeight"];
}

/** An icon with a short text on it, such as a numbered pin. */
export function SvgWithCenteredText(props: SvgWithCenteredTextProps) {
  const { iconName, textData, fontSize, textColor = "white", fontWeight = 400, ...box } = props;
  return (
    <Center {...box}>
      <BrandIcon alt="" height="100%" iconName={iconName} position="absolute" width="100%" />
      <Text
        color={textColor}
        fontSize={fontSize}
        fontWeight={fontWeight}
        noOfLines={1}
        variant="confirmationSvgCenteredText"
      >
        {textData}
      </Text>
    </Center>
  );
}
