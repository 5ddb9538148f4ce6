import type { BuildEnvironment } from "./build-environment";

/** In a browser, the page sets the settings before the app loads. */
export const readBuildEnvironment = (): BuildEnvironment => process.env as BuildEnvironment;
