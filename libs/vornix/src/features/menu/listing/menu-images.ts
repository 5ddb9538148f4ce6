import type { AppAttributes } from "vornix/api/types/app-attributes";

type Attributes = AppAttributes | null | undefined;

/** The brand's picture for items without one of their own. */
export function standInImage(attributes: Attributes) {
  const configs = attributes?.configs;
  return attributes?.concept?.conceptCode === "DZ"
    ? configs?.mediaRoot_menulistingimage_url
    : configs?.mediaRoot_stoneimage_url;
}

/** In the menu only "null" says that an item has no picture of its own. */
export const itemImage = ({ imageURL }: { imageURL?: string | null }, attributes: Attributes) =>
  imageURL !== null ? imageURL : standInImage(attributes);

/** Menus have pictures unless the setting says otherwise. */
export function areImagesSupported(attributes: Attributes): boolean {
  const setting = attributes?.configs.isMenuImagesSupported;
  return setting == null || setting === "true";
}
