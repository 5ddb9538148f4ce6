import { Dimensions } from "react-native";
import { getEnvProps } from "vornix/foundation/environment";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { sharedRun } from "vornix/foundation/guards/shared-run";
import { handle } from "vornix/foundation/handle";
import type { Theme } from "vornix/ui/style/theme-types";
import { appUtil, device } from "../../platform/current-phone";
import { attempt } from "../../platform/start/attempt";
import { initAppServices } from "../../platform/start/init-app-services";
import type { ServicesGuard } from "../../platform/start/services-guard";
import { getConceptTheme } from "./concept-theme";
import { root } from "./current-app";
import { loadAssets } from "./load-assets";

/** What the first view needs. */
export interface Look {
  theme: Theme;
  fontFaces: ReadonlySet<string> | undefined;
  /** The error if the services couldn't be started. */
  failure: unknown;
}

let look: Look | undefined;

/**
 * Starts the services, and loads the theme and fonts. Runs again only after a failure. `onReached`
 * is for work that needn't wait for the theme and the fonts.
 */
export const startServices = sharedRun(
  async (guard: ServicesGuard, onReached?: () => Promise<void>): Promise<Look> => {
    if (!look || look.failure) look = await start(guard, onReached);
    return look;
  },
);

async function start(guard: ServicesGuard, onReached?: () => Promise<void>): Promise<Look> {
  const [failure] = await handle(initAppServices(device, appUtil, root));
  const { height, width } = Dimensions.get("window");
  root.onAppLayout({ height, width });
  const code = getEnvProps().APP_CONCEPT_CODE;
  root.styleCode = code;

  let fontFaces: Look["fontFaces"];
  const loadFonts = async () => {
    fontFaces = await loadAssets(code);
  };
  const reach = async () => {
    await guard.verify();
    if (!failure) await onReached?.();
  };
  const [theme] = await Promise.all([
    getConceptTheme(code),
    attempt("the brand's fonts", loadFonts),
    reach(),
  ]);
  void ignoreFailure(appUtil.stopTrace("app_bootstrap"));
  return { theme, fontFaces, failure };
}
