import type { BuildEnvironment } from "./build-environment";

/** The preview's settings, which its page sets before the app loads. */
export const readBuildEnvironment = (): BuildEnvironment => process.env as BuildEnvironment;
