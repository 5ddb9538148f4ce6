export const Visibility = { Private: "Private", Public: "Public" } as const;

export const ConsumeStatus = { Confirmed: "Confirmed", None: "None" } as const;

/** What has become of a gift of wine. */
export const Status = {
  Accepted: "Accepted",
  Declined: "Declined",
  Originated: "Originated",
  RedeemedPartial: "RedeemedPartial",
  RedeemedFull: "RedeemedFull",
  Voided: "Voided",
  None: "None",
} as const;

export const Add = { Confirmed: "Confirmed", Pending: "Pending", Denied: "Denied" } as const;

export const ConsumeFrom = { None: "None", Pending: "Pending" } as const;
