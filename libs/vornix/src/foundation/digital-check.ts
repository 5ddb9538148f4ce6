const excludedItems: readonly string[] = ["VoZe See Server"];

const modifierPrefixes: readonly string[] = [
  "No",
  "On Side",
  "Light",
  "With",
  "Extra",
  "Sub",
  "Only",
  "On Steak",
];

export const isItemExcludedFromDigitalCheck = (name: string): boolean =>
  excludedItems.includes(name);

/** Whether a line of the check is only a prefix of the next one, as "Extra" before "Onions". */
export const isModifierHasPrefix = (name: string): boolean => modifierPrefixes.includes(name);
