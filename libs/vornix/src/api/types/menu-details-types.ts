/** How the menu service wants a group of options drawn. */
export const IRenderingOption = { TEMPERATURE_SLIDER: "TEMPERATURE_SLIDER" } as const;
