/** Marks where the picture of a dish will stand, before the code that draws its page has come. */
export const firstDishId = "first-dish";

export const firstDishHeight = 245;

interface MenuPart {
  products?: { id: string; media?: { smallImage?: { url?: string } } }[];
  subCategories?: MenuPart[];
}

/** The address of a dish's picture, in the menu as the service sends it. */
export function pictureOnMenu(id: string, parts: readonly MenuPart[] = []): string | undefined {
  for (const { products = [], subCategories } of parts) {
    const dish = products.find((product) => product.id === id);
    const picture = dish ? dish.media?.smallImage?.url : pictureOnMenu(id, subCategories);
    if (picture) return picture;
  }
  return undefined;
}
