/** The fields of a menu item's option that its label needs. */
export interface LabelledOption {
  name?: string | null;
  description?: string | null;
  optionType?: string | null;
}

/** Removes a leading "No": "No Onions" becomes "Onions". */
export function withoutLeadingNo(text: string): string {
  const [first, ...rest] = text.split(" ");
  return first.trim().toLowerCase() === "no" ? rest.join(" ") : text;
}

/** Returns a summary of the options, such as "No Red Onions, Bacon". */
export function describeOptions(
  options: readonly LabelledOption[] | null | undefined,
  removePrefix = "No ",
): string | undefined {
  return options
    ?.map(({ name, description, optionType }) => {
      const label = description || name || "";
      return optionType === "No" ? removePrefix + withoutLeadingNo(label) : label;
    })
    .join(", ");
}

/** Returns the option's label in the cart: "Onions" of the type "Extra" becomes "Extra Onions". */
export function labelInCart(name: string, optionType?: string | null): string {
  if (!optionType || optionType === "Everything" || optionType === "Confirm") return name;
  return `${optionType} ${withoutLeadingNo(name)}`;
}
