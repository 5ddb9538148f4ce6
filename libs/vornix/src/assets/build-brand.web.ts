import type { ImageURISource } from "react-native";
import {
  brandPictures,
  commonPictures,
  looks,
  phoneFolders,
  sharedBrands,
} from "vornix/assets/generated/all-brands";

/**
 * In a browser the brand is chosen when the page opens, and a picture is loaded by its address
 * when it is first drawn. Its size comes along, as it does with a picture packed into a phone build.
 */
export const conceptCode = process.env.APP_CONCEPT_CODE || "PQ";

const folder = sharedBrands[conceptCode] ?? conceptCode;
/** The preview draws in the theme of phones, which can be another than the site's. */
const themeFolder = process.env.SHOWS_PHONE ? phoneFolders[folder] : folder;

const locate = (pictures: typeof brandPictures) =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, [file, width, height]]): [string, ImageURISource] => [
      name,
      { uri: `/pictures/${file.replace("**", themeFolder).replace("*", folder)}`, width, height },
    ]),
  );

export const look = looks[folder] ?? looks.PQ;
export const images = locate(brandPictures);
export const commonImages = locate(commonPictures);
