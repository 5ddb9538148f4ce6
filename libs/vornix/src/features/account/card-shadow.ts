/** A shadow that sets the account's cards off from the page, which may have the same colour. */
export const cardShadow = { boxShadow: "0 1px 4px rgba(0, 0, 0, 0.12)" } as const;
