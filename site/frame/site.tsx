import { LinearGradient } from "expo-linear-gradient";
import { lazy, Suspense, use } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { StoreProvider } from "vornix/core/use-store";
import { SiteForms } from "vornix/features/menu/item-page/choices/site-forms";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import type { GradientView } from "vornix/ui/style/gradient-fill";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { DataLayer } from "../../screens/start/data-layer";
import { RouterProvider } from "../router/router-provider";
import { root, router } from "../start/current-site";
import type { Look } from "../start/load-look";
import { Connection } from "./connection";
import { FailureCatcher } from "./failure-catcher";
import { Frame } from "./frame";

/** Most pages open with nothing to tell, so this comes after them. */
const Notices = lazy(async () => ({ default: (await import("./notices")).Notices }));

const Gradient: GradientView = (props) => <LinearGradient {...props} />;

/** What pages hand on to the sheets and popovers that they open. */
const carriedContexts = [SiteForms] as unknown as React.Context<never>[];

interface SiteProps {
  look: Look;
  /** Settles when the stores have loaded. */
  started: Promise<unknown>;
}

/** What stands around every page: the stores, the brand's look, the router, the place of dialogs. */
export const Site = ({ look, started }: SiteProps) => (
  <StoreProvider store={root}>
    <SafeAreaProvider>
      <ThemeProvider faces={look.faces} gradientView={Gradient} platform="web" theme={look.theme}>
        <RouterProvider router={router}>
          <OverlayHost carriedContexts={carriedContexts}>
            <FailureCatcher>
              <Suspense>
                <Started started={started} />
              </Suspense>
            </FailureCatcher>
            <Connection />
          </OverlayHost>
        </RouterProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  </StoreProvider>
);

function Started({ started }: Pick<SiteProps, "started">) {
  use(started);
  return (
    <>
      <Frame />
      <Suspense>
        <Notices />
      </Suspense>
      <DataLayer />
    </>
  );
}
