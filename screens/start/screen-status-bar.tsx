import { StatusBar } from "react-native";
import { getStatusBarProps } from "../../platform/status-bar";

/** The phone's status bar as it looks over a screen. Some brands leave it as it is. */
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
