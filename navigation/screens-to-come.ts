/**
 * The screens that are still to be built, by the names of their routes, and what guests call them.
 * Whoever builds one takes it out here and adds it to `screens.tsx`. A screen that links lead to
 * (restaurant and waitlist details, cart, preferred location, order tracking, curbside check-in,
 * forgotten password, new account) takes `startsAnew` there, and its skeleton.
 */
export const screensToCome = {
  // Wine
  GiftWine: "Gift a Wine",
  WineGiftConfirmation: "Confirmation",
} as const;
