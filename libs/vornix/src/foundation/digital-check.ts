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

/** The kitchen's own lines don't show on the check that guests see. */
export const isItemExcludedFromDigitalCheck = (name: string): boolean =>
  excludedItems.includes(name);

/** Whether a line of the check only says how the next one is wanted. */
export const isModifierHasPrefix = (name: string): boolean => modifierPrefixes.includes(name);
