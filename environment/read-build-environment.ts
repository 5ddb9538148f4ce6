import Constants from "expo-constants";
import type { BuildEnvironment } from "./build-environment";

/** The settings that this build was made with. */
export const readBuildEnvironment = (): BuildEnvironment =>
  Constants.expoConfig?.extra?.environment ?? {};
