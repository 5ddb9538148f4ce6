import "tsx/cjs";
import type { ExpoConfig } from "expo/config";
import { makeBuildEnvironment } from "./environment/build-environment";
import { nativePlugins } from "./environment/native-plugins";

/** One build is made for one brand: `APP_CONCEPT_CODE=DZ npx expo run:ios`. */
const environment = makeBuildEnvironment(process.env);
const identifier = `com.vornix.${environment.APP_CONCEPT_CODE.toLowerCase()}`;

const config: ExpoConfig = {
  name: environment.APP_NAME,
  slug: "vornix",
  version: "1.0.0",
  scheme: "vornix",
  orientation: "portrait",
  userInterfaceStyle: "light",
  platforms: ["ios", "android"],
  ios: { bundleIdentifier: identifier, supportsTablet: false },
  android: { package: identifier },
  plugins: nativePlugins(environment.APP_NAME),
  extra: { environment },
};

export default config;
