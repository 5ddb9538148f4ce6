import { existsSync, statSync } from "node:fs";
import { join, normalize } from "node:path";

export const fileIn = (folder: string, path: string) => {
  const file = join(folder, path);
  return file.startsWith(`${folder}/`) && existsSync(file) && statSync(file).isFile() && file;
};

/** Returns the path of an address, or "/" if it can't be decoded. */
export const readPath = (address: string) => {
  try {
    return normalize(decodeURIComponent(address.split("?")[0]));
  } catch {
    return "/";
  }
};

export const isPicture = (path: string) => path.startsWith("/pictures/");

const assets = join(import.meta.dirname, "../libs/vornix/src/assets");

/** Pictures are sent from the library's folder, not from the build. */
export const pictureAt = (path: string) => isPicture(path) && fileIn(assets, path);
