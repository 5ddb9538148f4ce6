import type { BuildEnvironment } from "./build-environment";

/** The preview's settings: its page fills the table before the app loads. */
export const readBuildEnvironment = (): BuildEnvironment => process.env as BuildEnvironment;
