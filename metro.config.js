/*
 * Metro's configuration. A phone build contains only one brand's picture folder and fonts, and a
 * live build only one theme.
 */
const { mkdirSync, writeFileSync } = require("node:fs");
const { dirname, join } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
require("tsx/cjs");
const { brands } = require("./environment/brands");
const { makeBuildEnvironment } = require("./environment/build-environment");
const {
  commonPictures,
  phonePictures,
  pictureBrand,
} = require("./libs/vornix/src/assets/picture-files");
const { fontFilesOf } = require("./libs/vornix/src/theme/fonts");

const settings = makeBuildEnvironment(process.env);
const brand = settings.APP_CONCEPT_CODE;
const isLive = settings.APP_KV_SERVICES_ENV !== "development";
/**
 * Metro packs only files that the code requires. This generated module requires those of the
 * build's brand.
 */
const packedBrand = join(__dirname, `dist/packed/${brand}.js`);
const requireAll = (folder, files) => {
  // Leave out the pixel density ("@2x"), which Metro adds itself.
  const line = ([name, file]) => `  "${name}": require("${folder}/${file.replace(/@\dx/, "")}"),\n`;
  return `{\n${Object.entries(files).map(line).join("")}}`;
};
const pictures = "vornix/assets/pictures";
mkdirSync(dirname(packedBrand), { recursive: true });
writeFileSync(
  packedBrand,
  `exports.conceptCode = "${brand}";
exports.look = require("vornix/assets/looks/${pictureBrand(brand).toLowerCase()}").look;
exports.images = ${requireAll(pictures, phonePictures(brand))};
exports.commonImages = ${requireAll(pictures, commonPictures)};
exports.fonts = ${requireAll("@expo-google-fonts", fontFilesOf(brand))};
`,
);

/** In a live build, replaces each brand's theme with that of the build's brand. */
const withOwnTheme = (name) =>
  isLive && /^vornix\/theme\/\w+\/theme$/.test(name)
    ? `vornix/theme/${brands[brand].theme}/theme`
    : name;

/**
 * Parts of packages that the app doesn't use, but that the packages' barrels would include. To use
 * one of them, remove its line.
 */
const unused = [
  "react-native-reanimated/src/common/web/",
  "react-native-reanimated/src/layoutReanimation/defaultAnimations/",
  "react-native-reanimated/src/layoutReanimation/defaultTransitions/",
  "react-native-reanimated/src/layoutReanimation/web/",
  "react-native-reanimated/src/screenTransition/",
  "maplibre-react-native/lib/module/utils/animated/AnimatedRouteCoordinatesArray.js",
];

const config = getDefaultConfig(__dirname);

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === "vornix/assets/packed-brand") return { type: "sourceFile", filePath: packedBrand };
  const found = context.resolveRequest(context, withOwnTheme(name), platform);
  return unused.some((part) => found.filePath?.includes(part)) ? { type: "empty" } : found;
};

/** Runs each module when it is first used, not when the app starts. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;
