/** Returns the product's name in the singular if the count is 1: "breadstick". */
const productFor = (count: number, product: string) =>
  count === 1 ? product.replace(/s$/, "") : product;

/**
 * Returns the text before and after the number of pieces of bread. Without a product's name, the
 * number stands alone.
 */
export function breadSentence(
  conceptCode: string | undefined,
  count: number,
  product: string,
): [before: string, after: string] {
  if (!product) return ["", ""];
  const word = productFor(count, product);
  if (conceptCode !== "FW") return ["Total ", ` ${word} with this order`];
  const title = word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();
  return ["", ` Total ${title} in Your Order`];
}
