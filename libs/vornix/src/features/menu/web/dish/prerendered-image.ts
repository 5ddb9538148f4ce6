/** The id of the element that shows the dish's picture before the code of its page has loaded. */
export const firstDishId = "first-dish";

export const firstDishHeight = 245;

interface MenuPart {
  products?: { id: string; media?: { smallImage?: { url?: string } } }[];
  subCategories?: MenuPart[];
}

/** Finds the URL of a dish's picture in the menu service's response. */
export function pictureOnMenu(id: string, parts: readonly MenuPart[] = []): string | undefined {
  for (const { products = [], subCategories } of parts) {
    const dish = products.find((product) => product.id === id);
    const picture = dish ? dish.media?.smallImage?.url : pictureOnMenu(id, subCategories);
    if (picture) return picture;
  }
  return undefined;
}
