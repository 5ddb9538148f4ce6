import type { ImageURISource } from "react-native";
import { looks } from "./looks/all-looks";
import { look as houseLook } from "./looks/pq";
import { browserPictures, commonPictures, pictureBrand } from "./picture-files";

/** In a browser, the page sets this variable before the library loads. */
export const conceptCode = process.env.APP_CONCEPT_CODE || "PQ";

const locate = (files: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(files).map(([name, file]): [string, ImageURISource] => [
      name,
      { uri: `/pictures/${file}` },
    ]),
  );

export const look = looks[pictureBrand(conceptCode)] ?? houseLook;
/** The app's preview has the phone's pictures. */
export const images = locate(browserPictures(conceptCode, Boolean(process.env.SHOWS_PHONE)));
export const commonImages = locate(commonPictures);
