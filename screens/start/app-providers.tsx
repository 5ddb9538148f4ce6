import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { StoreProvider } from "vornix/core/use-store";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import type { GradientView } from "vornix/ui/style/gradient-fill";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { device } from "../../platform/current-phone";
import { root } from "./current-app";
import { AppErrorBoundary } from "./error-boundary";
import { PhoneViews } from "./phone-views";
import type { Look } from "./start-services";

const Gradient: GradientView = (props) => <LinearGradient {...props} />;

/** The providers around the app's views. */
export const AppProviders = ({ look, children }: { look: Look; children: ReactNode }) => (
  <StoreProvider store={root}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ThemeProvider
        fontFaces={look.fontFaces}
        gradientView={Gradient}
        platform={device.system.os}
        theme={look.theme}
      >
        <PhoneViews>
          <AppErrorBoundary recover={() => root.clearAll()}>
            <OverlayHost>{children}</OverlayHost>
          </AppErrorBoundary>
        </PhoneViews>
      </ThemeProvider>
    </SafeAreaProvider>
  </StoreProvider>
);
