interface Dish {
  id: string;
  name?: string;
  imageUrl?: string;
}

export interface UnavailableDish extends Dish {
  quantity: number;
}

/** Returns each dish once, with the number of times its id occurs. Unknown ids are left out. */
export function countDishes(
  productIds: readonly (string | undefined)[],
  menu: readonly Dish[],
): UnavailableDish[] {
  return [...new Set(productIds)].flatMap((id) => {
    const dish = menu.find((item) => item.id === id);
    const quantity = productIds.filter((other) => other === id).length;
    return dish ? [{ ...dish, quantity }] : [];
  });
}
