/** Every picture of a brand: width and height in points. */
export const pictureTable = {};
export const commonPictures = {};
export const appPictures = {};
