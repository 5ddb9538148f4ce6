import type { BuildEnvironment } from "./build-environment";

type Settings = Partial<BuildEnvironment>;

const valuesOf = (settings: Settings, names: string[]) =>
  names
    .map((name) => settings[name])
    .filter((value) => value !== undefined && value !== "") as string[];

/** The URL schemes of links that open the app. */
export const linkSchemes = (settings: Settings) =>
  valuesOf(settings, ["APP_ID", "DEEP_LINK_URL_PREFIX"]);

/** Hosts of the group's web sites whose links the app opens. */
export const linkHosts = (settings: Settings) =>
  valuesOf(
    settings,
    [1, 2, 3, 4, 5, 6].map((number) => `DEEP_LINK_HOST_PREFIX${number}`),
  );
