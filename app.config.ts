import "tsx/cjs";
import type { ExpoConfig } from "expo/config";
import { brands, type ConceptCode } from "./environment/brands";
import { checkSettings, makeBuildEnvironment } from "./environment/build-environment";
import { linkSchemes } from "./environment/link-origins";
import { nativeLinks } from "./environment/native-links";
import { nativePlugins } from "./environment/native-plugins";
import { withSourceMap } from "./environment/with-source-map";
import { pictureBrand } from "./libs/vornix/src/assets/picture-files";

checkSettings(process.env);
/** `APP_CONCEPT_CODE=DZ npm run ios` builds the app of the brand DZ. */
const environment = makeBuildEnvironment(process.env);
const conceptCode = environment.APP_CONCEPT_CODE as ConceptCode;
const isLive = environment.APP_KV_SERVICES_ENV !== "development";
const { accent } = brands[conceptCode];
const pictures = `./libs/vornix/src/assets/pictures/${pictureBrand(conceptCode)}`;
const identifier = `com.vornix.${conceptCode.toLowerCase()}`;
const { associatedDomains, intentFilters } = nativeLinks(environment);

/*
 * `GOOGLE_SERVICES_FILE` is the path of the configuration file for Android's push service.
 * `USES_NON_EXEMPT_ENCRYPTION`, "true" or "false", answers the App Store's question about
 * encryption. Without it, the store asks at each upload.
 */
const { GOOGLE_SERVICES_FILE, USES_NON_EXEMPT_ENCRYPTION } = process.env;

const config: ExpoConfig = {
  name: environment.APP_NAME,
  slug: "vornix",
  version: "1.0.0",
  scheme: linkSchemes(environment),
  orientation: "portrait",
  userInterfaceStyle: "light",
  platforms: ["ios", "android"],
  icon: `${pictures}/app-icon.png`,
  ios: {
    bundleIdentifier: identifier,
    supportsTablet: false,
    associatedDomains,
    // Leave out `config` if it has no value: Expo throws an error if it is undefined.
    ...(USES_NON_EXEMPT_ENCRYPTION && {
      config: { usesNonExemptEncryption: USES_NON_EXEMPT_ENCRYPTION === "true" },
    }),
    infoPlist: isLive
      ? undefined
      : {
          NSLocalNetworkUsageDescription: "A development build asks the sandbox on your computer.",
        },
  },
  android: {
    package: identifier,
    adaptiveIcon: { foregroundImage: `${pictures}/adaptive-icon.png`, backgroundColor: accent },
    googleServicesFile: GOOGLE_SERVICES_FILE,
    intentFilters,
    blockedPermissions: [
      "android.permission.READ_EXTERNAL_STORAGE",
      "android.permission.WRITE_EXTERNAL_STORAGE",
      "android.permission.SYSTEM_ALERT_WINDOW",
    ],
  },
  plugins: [
    ...nativePlugins({
      appName: environment.APP_NAME,
      isLive,
      notificationIcon: `${pictures}/notification-icon.png`,
      accent,
    }),
    ["expo-splash-screen", { image: `${pictures}/splash.png`, backgroundColor: accent }],
    "expo-system-ui",
  ],
  extra: { environment },
};

export default withSourceMap(config);
