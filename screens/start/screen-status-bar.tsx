import { StatusBar } from "react-native";
import { getStatusBarProps } from "../../platform/status-bar";

/** Sets the look of the phone's status bar for a screen. */
export function ScreenStatusBar({ screen }: { screen: string }) {
  const { barStyle, backgroundColor, setTranslucent } = getStatusBarProps(screen);
  if (!barStyle.style) return null;
  return (
    <StatusBar
      animated={barStyle.animated}
      backgroundColor={backgroundColor}
      barStyle={barStyle.style}
      translucent={setTranslucent}
    />
  );
}
