import { LinearGradient } from "expo-linear-gradient";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { StoreProvider } from "vornix/core/use-store";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import type { GradientView } from "vornix/ui/style/gradient-fill";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { RouterProvider } from "../router/router-provider";
import { root, router } from "../start/current-site";
import type { Look } from "../start/load-look";
import { Frame } from "./frame";
import { Notices } from "./notices";

const Gradient: GradientView = (props) => <LinearGradient {...props} />;

/** What stands around every page: the stores, the brand's look, the router, the place of dialogs. */
export const Site = ({ look }: { look: Look }) => (
  <StoreProvider store={root}>
    <SafeAreaProvider>
      <ThemeProvider faces={look.faces} gradientView={Gradient} platform="web" theme={look.theme}>
        <RouterProvider router={router}>
          <OverlayHost>
            <Frame />
            <Notices />
          </OverlayHost>
        </RouterProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  </StoreProvider>
);
