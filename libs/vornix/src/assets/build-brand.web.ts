import type { ImageURISource } from "react-native";
import { looks } from "./looks/all-looks";
import { look as houseLook } from "./looks/pq";
import { browserPictures, commonPictures, pictureBrand } from "./picture-files";

/**
 * In a browser the brand is chosen when the page opens, and a picture is loaded by its address when
 * it is first drawn.
 */
export const conceptCode = process.env.APP_CONCEPT_CODE || "PQ";

const locate = (files: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(files).map(([name, file]): [string, ImageURISource] => [
      name,
      { uri: `/pictures/${file}` },
    ]),
  );

export const look = looks[pictureBrand(conceptCode)] ?? houseLook;
/** The preview draws in the theme of phones, which can be another than the site's. */
export const images = locate(browserPictures(conceptCode, Boolean(process.env.SHOWS_PHONE)));
export const commonImages = locate(commonPictures);
