/** The shadow of the account's panels, which may have the same colour as the page. */
export const cardShadow = { boxShadow: "0 1px 4px rgba(0, 0, 0, 0.12)" } as const;
