import { View, type ViewStyle } from "react-native";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";

interface WebGradientProps {
  startColor: string;
  endColor: string;
  /** The position of the first colour, such as "10.67%". */
  opacity?: string;
  /** Such as "to top" or "90deg". */
  angle: string;
  height?: ViewStyle["height"];
  width?: ViewStyle["width"];
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
}

/** A colour gradient on a web page. Renders nothing in the phone app. */
export function WebGradient(props: WebGradientProps) {
  const { startColor, endColor, opacity, angle, ...box } = props;
  if (useIsPhoneApp()) return null;
  const start = opacity ? `${startColor} ${opacity}` : startColor;
  const backgroundImage = `linear-gradient(${angle}, ${start}, ${endColor})`;
  return <View pointerEvents="none" style={[box, { backgroundImage } as object]} />;
}
