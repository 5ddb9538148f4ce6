import { brands, sharedBrands, themesOnPhones } from "./brands.mjs";
import { foodIndex } from "./food/menu.mjs";
import { composeIcons, composeLogo } from "./icons/compose.mjs";
import { iconTable } from "./icons/icon-table.mjs";
import {
  appPictures,
  commonPictures,
  menuPictures,
  pictureTable,
} from "./pictures/picture-table.mjs";
import { sitePictures } from "./site/site-pictures.mjs";

/** What there is to draw, and the modules that lead the app to it. */

const exportAll = (values) =>
  Object.entries(values)
    .map(([name, value]) => `export const ${name} = ${JSON.stringify(value)};\n`)
    .join("");

/** All that a brand has, in a browser. */
const brandPictures = { ...pictureTable, ...sitePictures };

/**
 * Where a picture lies: `*` stands for the brand's folder, `**` for that of what goes with its theme.
 * What all brands share is drawn once.
 */
function placeOf(table, name) {
  const { sameAs = name } = table[name];
  const { shared = table === commonPictures, scale = 3, inTheme } = table[sameAs];
  const { ending = table === menuPictures ? "webp" : "png" } = table[sameAs];
  return {
    folder: shared ? "common" : inTheme ? "**" : "*",
    file: sameAs,
    suffix: scale === 1 ? `.${ending}` : `@${scale}x.${ending}`,
  };
}

const pathsOf = (table) =>
  Object.fromEntries(
    Object.entries(table).map(([name, { size }]) => {
      const { folder, file, suffix } = placeOf(table, name);
      return [name, [`${folder}/${file}${suffix}`, ...size]];
    }),
  );

/** A brand's icon colours and logos. */
function lookOf(code) {
  const brand = brands[code];
  const { accent, ink, header = ink } = brand.colors;
  return {
    sharp: brand.sharp ?? false,
    colors: { accent, ink, header },
    logos: composeLogo(brand),
  };
}

const isOf = (code, { only }) => !only || only.includes(code);

/** Where a phone draws in another brand's theme, the site keeps the brand's own colours. */
const phoneFolder = (code) => (themesOnPhones[code] ? `${code}/phone` : code);

/** The module by which a phone build packs the pictures and the look of its own brand only. */
function brandModule(conceptCode, code) {
  const list = (table) =>
    Object.keys(table)
      .filter((name) => isOf(code, table[name]))
      .map((name) => {
        const { folder, file } = placeOf(table, name);
        const ownFolder = folder.replace("**", phoneFolder(code)).replace("*", code);
        return `  "${name}": require("../public/pictures/${ownFolder}/${file}.png"),\n`;
      })
      .join("");
  return (
    `exports.conceptCode = "${conceptCode}";\n` +
    `exports.look = ${JSON.stringify(lookOf(code))};\n` +
    `exports.images = {\n${list(pictureTable)}};\n` +
    `exports.commonImages = {\n${list(commonPictures)}};\n`
  );
}

const allBrands = [
  ...Object.keys(brands).map((code) => [code, code]),
  ...Object.entries(sharedBrands),
];

/** The modules by which the app finds its icons and pictures. */
export const listModules = () => ({
  "icons.js": exportAll({ drawings: composeIcons(), icons: iconTable }),
  "food/food.json": JSON.stringify(foodIndex),
  ...Object.fromEntries(
    allBrands.map(([code, as]) => [`brands/${code}.js`, brandModule(code, as)]),
  ),
  // A browser finds out which brand it shows when the page opens, so it gets the looks of all.
  "all-brands.js": exportAll({
    looks: Object.fromEntries(Object.keys(brands).map((code) => [code, lookOf(code)])),
    sharedBrands,
    phoneFolders: Object.fromEntries(Object.keys(brands).map((code) => [code, phoneFolder(code)])),
    brandPictures: pathsOf(brandPictures),
    commonPictures: pathsOf(commonPictures),
  }),
});

const drawn = (table, entries, code, folderName = code) =>
  Object.keys(entries)
    .filter((name) => !entries[name].sameAs && isOf(code, entries[name]))
    .map((name) => {
      const { folder, suffix } = placeOf(entries, name);
      const file = `public/pictures/${folder.replace(/^\*+/, folderName)}/${name}${suffix}`;
      return { painter: "picture", name, code, table, file };
    });

const picturesInTheme = Object.fromEntries(
  Object.entries(pictureTable).filter(([, { inTheme }]) => inTheme),
);
const drawnForPhones = (code) =>
  drawn("brand", picturesInTheme, code, phoneFolder(code)).map((picture) => ({
    ...picture,
    colorsOf: themesOnPhones[code],
  }));

/**
 * The pictures of a group: "food", "common" for those of all brands, a brand's own, or "site DZ" for
 * those of its web site alone.
 */
export function listPictures(group) {
  if (group.startsWith("site ")) return drawn("site", sitePictures, group.slice("site ".length));
  const ofBrands = drawn("brand", pictureTable, brands[group] ? group : "PQ");
  const isShared = ({ name }) => pictureTable[name].shared;
  if (group === "modules") return [];
  if (group === "food")
    return foodIndex.map(({ name }) => {
      const file = `public/pictures/food/${name}.webp`;
      return { painter: "food", name, file };
    });
  if (group === "common")
    return [
      ...drawn("common", commonPictures, "PQ"),
      ...drawn("menu", menuPictures, "PQ", "food"),
      ...ofBrands.filter(isShared),
    ];
  return [
    ...ofBrands.filter((picture) => !isShared(picture)),
    ...drawn("app", appPictures, group),
    ...(themesOnPhones[group] ? drawnForPhones(group) : []),
  ];
}
