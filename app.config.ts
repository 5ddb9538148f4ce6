import "tsx/cjs";
import type { ExpoConfig } from "expo/config";
import { brands, type ConceptCode } from "./environment/brands";
import { makeBuildEnvironment } from "./environment/build-environment";
import { nativePlugins } from "./environment/native-plugins";

/** One build is made for one brand: `APP_CONCEPT_CODE=DZ npx expo run:ios`. */
const environment = makeBuildEnvironment(process.env);
const conceptCode = environment.APP_CONCEPT_CODE as ConceptCode;
const backgroundColor = brands[conceptCode].accent;
const pictureFolder = conceptCode === "PQC" ? "PQ" : conceptCode;
const drawings = `./libs/vornix/src/assets/generated/public/pictures/${pictureFolder}`;
const identifier = `com.vornix.${environment.APP_CONCEPT_CODE.toLowerCase()}`;

const config: ExpoConfig = {
  name: environment.APP_NAME,
  slug: "vornix",
  version: "1.0.0",
  scheme: "vornix",
  orientation: "portrait",
  userInterfaceStyle: "light",
  platforms: ["ios", "android"],
  icon: `${drawings}/app-icon.png`,
  ios: { bundleIdentifier: identifier, supportsTablet: false },
  android: {
    package: identifier,
    adaptiveIcon: { foregroundImage: `${drawings}/adaptive-icon.png`, backgroundColor },
  },
  plugins: [
    ...(nativePlugins(environment.APP_NAME) ?? []),
    ["expo-splash-screen", { image: `${drawings}/splash.png`, backgroundColor }],
  ],
  extra: { environment },
};

export default config;
