import type { AppAttributes } from "vornix/api/types/app-attributes";

type Attributes = AppAttributes | null | undefined;

/** Returns the brand's picture for dishes without one. */
export function standInImage(attributes: Attributes) {
  const configs = attributes?.configs;
  return attributes?.concept?.conceptCode === "DZ"
    ? configs?.mediaRoot_menulistingimage_url
    : configs?.mediaRoot_stoneimage_url;
}

/** Returns the brand's picture if `imageURL` is null, but not if it is undefined. */
export const itemImage = ({ imageURL }: { imageURL?: string | null }, attributes: Attributes) =>
  imageURL !== null ? imageURL : standInImage(attributes);

/** Whether the menu has pictures. True if the setting is missing. */
export function areImagesSupported(attributes: Attributes): boolean {
  const setting = attributes?.configs.isMenuImagesSupported;
  return setting == null || setting === "true";
}
