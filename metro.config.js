/**
 * How Metro packs the phones' bundle: with the pictures and faces of the build's own brand, and in
 * a live build with its theme alone. Testers switch brands, so a development build keeps them all.
 */
const { spawnSync } = require("node:child_process");
const { mkdirSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
require("tsx/cjs");
const { brands } = require("./environment/brands");
const { makeBuildEnvironment } = require("./environment/build-environment");
const { fontFilesOf } = require("./libs/vornix/src/theme/fonts");

const settings = makeBuildEnvironment(process.env);
const brand = settings.APP_CONCEPT_CODE;
const isLive = settings.APP_KV_SERVICES_ENV !== "development";
const generated = join(__dirname, "libs/vornix/src/assets/generated");

spawnSync(process.execPath, [join(__dirname, "scripts/draw-assets/main.mjs")], {
  stdio: "inherit",
});

/** Metro finds only files that are named in the code, so the brand's faces are named in a file. */
const faces = Object.entries(fontFilesOf(brand)).map(
  ([face, file]) => `  ${JSON.stringify(face)}: require("@expo-google-fonts/${file}"),\n`,
);
mkdirSync(join(generated, "faces"), { recursive: true });
writeFileSync(join(generated, `faces/${brand}.js`), `exports.faces = {\n${faces.join("")}};\n`);

const brandModules = {
  "vornix/assets/generated/build-brand": join(generated, `brands/${brand}.js`),
  "vornix/assets/generated/build-faces": join(generated, `faces/${brand}.js`),
};

/** Whichever theme a live app asks for, it gets its own. */
const packed = (name) =>
  isLive && /^vornix\/theme\/\w+\/theme$/.test(name)
    ? `vornix/theme/${brands[brand].theme}/theme`
    : name;

/**
 * Parts of packages that the app doesn't use, though the packages' collections of names would pack
 * them: ready-made ways to come and go, what animates in browsers, and routes that move on a map.
 * Whoever wants one of them takes its line out.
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
  if (Object.hasOwn(brandModules, name))
    return { type: "sourceFile", filePath: brandModules[name] };
  const found = context.resolveRequest(context, packed(name), platform);
  return unused.some((part) => found.filePath?.includes(part)) ? { type: "empty" } : found;
};

/** A module runs when it is first used, not when the app starts. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;
