import type { ExpoConfig } from "expo/config";

/** One build is made for one brand; its concept code comes from the build environment. */
const conceptCode = process.env.APP_CONCEPT_CODE ?? "PQ";

const config: ExpoConfig = {
  name: "Vornix",
  slug: "vornix",
  version: "1.0.0",
  scheme: "vornix",
  orientation: "portrait",
  userInterfaceStyle: "light",
  platforms: ["ios", "android", "web"],
  ios: { bundleIdentifier: "com.vornix.app", supportsTablet: false },
  android: { package: "com.vornix.app" },
  web: { bundler: "metro", output: "single" },
  extra: { conceptCode },
};

export default config;
