/** "breadsticks", or for a single one "breadstick". */
const productFor = (count: number, product: string) =>
  count === 1 ? product.replace(/s$/, "") : product;

/** What a brand says around the number of its free bread. */
export function breadSentence(
  conceptCode: string | undefined,
  count: number,
  product: string,
): [before: string, after: string] {
  const word = productFor(count, product);
  if (conceptCode !== "FW") return ["Total ", ` ${word} with this order`];
  const title = word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();
  return ["", ` Total ${title} in Your Order`];
}
