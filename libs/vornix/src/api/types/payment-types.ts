/** Where the guest is when a gift card's balance is asked. */
export const GC_EVENT_TYPE = {
  TOGO: "ToGoGCBalance",
  MOBILE_PAY: "MobilePayGCBalance",
  PROFILE: "ProfileGCBalance",
} as const;
