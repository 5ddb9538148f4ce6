/** Lifts the account's cards off the page, which may be as white as they are. */
export const cardShadow = { boxShadow: "0 1px 4px rgba(0, 0, 0, 0.12)" } as const;
