import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { MenuIndicator } from "vornix/features/menu/item/indicators";
import { Text } from "vornix/ui/elements/text";
import { useToken } from "vornix/ui/style/use-token";

interface NewBannerProps {
  indicator: Pick<MenuIndicator, "indicatorCode" | "tooltipText">;
  /** Uses the size for the site's wide cards. */
  isLarge?: boolean;
}

/** Returns the ribbon's sizes on normal and on wide cards. Long texts need a longer ribbon. */
const sizesFor = (text: string) => (text.length > 6 ? [80, 100] : [60, 76]);

/** A ribbon with a badge's text, across a card's upper right corner. */
export function NewBanner({ indicator, isLarge = false }: NewBannerProps) {
  const colors = useToken<Record<string, string>>("colors", "indicatorBannerColors");
  const { indicatorCode, tooltipText } = indicator;
  const color =
    colors?.[`indicatorBannerColor_${indicatorCode}`] ?? colors?.indicatorBannerColor_Default;
  const size = sizesFor(tooltipText)[Number(isLarge)];
  const end = size - 4;
  const folds = `M4 0H8V4H4ZM${end - 4} ${end - 8}H${end}V${end - 4}H${end - 4}Z`;
  /** The ribbon's length along its middle, where the text is. */
  const length = (size - 22.5) * Math.SQRT2;
  const fontSize = Math.min(
    isLarge ? 13 : 10,
    Math.max(5.5, (length - 7) / (tooltipText.length * 0.76)),
  );
  return (
    // The ribbon extends 4 points beyond the card, to the right and above.
    <View
      pointerEvents="none"
      style={{ position: "absolute", right: -8, top: -4, height: size, width: size }}
    >
      <Svg aria-hidden height={size} viewBox={`0 0 ${size} ${size}`} width={size}>
        <Path d={folds} fill={color} />
        <Path d={folds} fill="#000000" fillOpacity={0.45} />
        <Path d={`M4 0H33L${end} ${size - 37}V${end - 4}Z`} fill={color} />
      </Svg>
      <Text
        color="white"
        fontSize={fontSize}
        fontWeight={600}
        left={`${(size + 14.5 - length) / 2}px`}
        lineHeight="14px"
        noOfLines={1}
        position="absolute"
        style={{ transform: [{ rotate: "45deg" }] }}
        textAlign="center"
        top={`${(size - 36.5) / 2}px`}
        width={`${length}px`}
      >
        {tooltipText}
      </Text>
    </View>
  );
}
