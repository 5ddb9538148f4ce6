/** "breadsticks", or for a single one "breadstick". */
const productFor = (count: number, product: string) =>
  count === 1 ? product.replace(/s$/, "") : product;

/** What a brand says around the number of its free bread. Most say nothing. */
export function breadSentence(
  conceptCode: string | undefined,
  count: number,
  product: string,
): [before: string, after: string] {
  const word = productFor(count, product);
  switch (conceptCode) {
    case "PQ":
      return ["Total ", ` ${word} with this order`];
    case "FW":
      return [
        "",
        ` Total ${word.charAt(0).toUpperCase()}${word.slice(1).toLowerCase()} in Your Order`,
      ];
    default:
      return ["", ""];
  }
}
