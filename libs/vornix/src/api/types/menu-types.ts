/** How the menu service wants a group of options drawn. */
export const IRenderingOption = { CHECK_BOX: "CHECK_BOX" } as const;
