import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { MenuItemRecord } from "vornix/api/types/menu-types";

type Attributes = AppAttributes | null | undefined;

/** Only "null" says that an item has no picture of its own; the brand's stands in for it. */
export function itemImage({ imageURL }: MenuItemRecord, attributes: Attributes) {
  if (imageURL !== null) return imageURL;
  const configs = attributes?.configs;
  return attributes?.concept?.conceptCode === "DZ"
    ? configs?.mediaRoot_menulistingimage_url
    : configs?.mediaRoot_stoneimage_url;
}

/** Menus have pictures unless the setting says otherwise. */
export function areImagesSupported(attributes: Attributes): boolean {
  const setting = attributes?.configs.isMenuImagesSupported;
  return setting == null || setting === "true";
}
