import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { MenuIndicator } from "vornix/features/menu/item/indicators";
import { Text } from "vornix/ui/elements/text";
import { useToken } from "vornix/ui/style/use-token";

interface NewBannerProps {
  indicator: Pick<MenuIndicator, "indicatorCode" | "tooltipText">;
}

const size = 60;
/** The ribbon lies around the card's corner, which is at (52, 4) of the drawing. */
const place = { position: "absolute", right: -8, top: -4, height: size, width: size } as const;
/** Between the ends of the ribbon, along its middle. */
const textLength = 46;

/** A ribbon across the upper right corner of a card, with the one badge that stands out. */
export function NewBanner({ indicator }: NewBannerProps) {
  const colors = useToken<Record<string, string>>("colors", "indicatorBannerColors");
  const { indicatorCode, tooltipText } = indicator;
  const color =
    colors?.[`indicatorBannerColor_${indicatorCode}`] ?? colors?.indicatorBannerColor_Default;
  const fontSize = Math.min(10, Math.max(5.5, textLength / (tooltipText.length * 0.66)));
  return (
    <View pointerEvents="none" style={place}>
      <Svg aria-hidden height={size} viewBox={`0 0 ${size} ${size}`} width={size}>
        <Path d="M4 0H8V4H4ZM52 48H56V52H52Z" fill={color} />
        <Path d="M4 0H8V4H4ZM52 48H56V52H52Z" fill="#000000" fillOpacity={0.45} />
        <Path d="M4 0H33L56 23V52Z" fill={color} />
      </Svg>
      <Text
        color="white"
        fontSize={fontSize}
        fontWeight={600}
        left="8px"
        lineHeight="14px"
        noOfLines={1}
        position="absolute"
        style={{ transform: [{ rotate: "45deg" }] }}
        textAlign="center"
        top="12px"
        width="58px"
      >
        {tooltipText}
      </Text>
    </View>
  );
}
