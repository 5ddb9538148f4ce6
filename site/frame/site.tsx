import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useState } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { StoreProvider } from "vornix/core/use-store";
import { EarlySettings } from "vornix/features/header/web/use-site-settings";
import { carriedContexts } from "vornix/features/web/carried-contexts";
import { CarriedContexts } from "vornix/ui/overlay/carried-contexts";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import type { GradientView } from "vornix/ui/style/gradient-fill";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { RouterProvider } from "../router/router-provider";
import { router } from "../start/current-router";
import { prefetchedData } from "../start/first-page";
import type { Look } from "../start/load-look";
import type { PrefetchedData } from "../start/prefetch";
import { Frame } from "./frame";
import { PageErrorBoundary } from "./page-error-boundary";
import { useStores } from "./use-stores";

const Gradient: GradientView = (props) => <LinearGradient {...props} />;

/** Without initial insets, nothing renders until the window has been measured. */
const noInsets = { bottom: 0, left: 0, right: 0, top: 0 };

interface SiteProps {
  look: Look;
  /** The prefetched data, if it has arrived before the first render. */
  known: PrefetchedData | null;
}

/** Returns the prefetched data, also if it arrives after the first render. */
function usePrefetchedData(first: PrefetchedData | null) {
  const [known, setKnown] = useState(first);
  useEffect(() => void prefetchedData.then(setKnown), []);
  return known;
}

/** The site with its providers. */
export function Site({ look, known: first }: SiteProps) {
  const stores = useStores();
  const known = usePrefetchedData(first);
  return (
    <StoreProvider store={stores.root}>
      <SafeAreaProvider initialSafeAreaInsets={noInsets}>
        <ThemeProvider
          fontFaces={look.fontFaces}
          gradientView={Gradient}
          platform="web"
          theme={look.theme}
        >
          <RouterProvider router={router}>
            <OverlayHost>
              <CarriedContexts contexts={carriedContexts}>
                <PageErrorBoundary>
                  <EarlySettings value={known?.attributes}>
                    <Frame {...stores} known={known} />
                  </EarlySettings>
                </PageErrorBoundary>
              </CarriedContexts>
            </OverlayHost>
          </RouterProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </StoreProvider>
  );
}
