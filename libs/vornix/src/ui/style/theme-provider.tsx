import { type ReactNode, useMemo } from "react";
import { useWindowDimensions } from "react-native";
import { completeTheme } from "./complete-theme";
import type { GradientView } from "./gradient-fill";
import { Kit } from "./kit";
import { KitContext } from "./kit-context";
import { breakpoints, type Platform } from "./setting";
import type { Theme } from "./theme-types";

interface ThemeProviderProps {
  theme: Theme;
  /**
   * The platform for which styles are resolved. A preview of the phone app in a browser passes
   * "ios" or "android"; only web pages pass "web".
   */
  platform: Platform;
  gradientView?: GradientView;
  /** The available font faces. By default, all count as available. */
  fontFaces?: ReadonlySet<string>;
  children?: ReactNode;
}

/** Provides a theme to all elements inside. */
export function ThemeProvider(props: ThemeProviderProps) {
  const { theme, platform, gradientView, fontFaces, children } = props;
  const { width } = useWindowDimensions();
  const complete = useMemo(() => completeTheme(theme, platform), [theme, platform]);
  const breakpoint = breakpoints.findLast((name) => width >= complete.breakpoints[name]) ?? "base";
  const kit = useMemo(
    () =>
      new Kit(
        {
          theme: complete,
          platform,
          breakpoint,
          hasFontFace: (face) => fontFaces?.has(face) ?? true,
        },
        gradientView,
      ),
    [complete, platform, breakpoint, gradientView, fontFaces],
  );
  return <KitContext value={kit}>{children}</KitContext>;
}
