/**
 * The screens that are still to be built, by the names of their routes, and what guests call them.
 * Whoever builds one takes it out here and adds it to `screens.tsx`. A screen that links lead to
 * (restaurant and waitlist details, cart, preferred location, order tracking, curbside check-in,
 * forgotten password, new account) takes `startsAnew` there, and its skeleton.
 */
export const screensToCome = {
  // Tabs
  ReservationsWithTopTabs: "Reservations",

  // The guest's account
  Settings: "Settings",
  DeleteAccount: "Delete Account",
  CreateAccountConfirmation: "Welcome",
  Faqs: "FAQs",
  PrivacyNotice: "Privacy Notice",
  LegalNotice: "Legal Notice",

  // Signing in
  Login: "Log In",
  SocialLink: "Link Your Account",
  ForgotPassword: "Forgot Password",
  CreateAccount: "Create Account",
  CreateAccountForAppleSignin: "Create Account",
  CheckYourMail: "Check Your Mail",
  ResetPassword: "Reset Password",
  ConfirmPassword: "Change Password",

  // Menu and order

  // Restaurants and reservations
  ReserveTable: "Reserve a Table",
  ReservationConfirmation: "Reservation Confirmation",
  MyReservations: "My Reservations",
  ActiveCallScreen: "Call the Restaurant",

  // Wine
  WineListStack: "Wine List",
  WineDetailsModal: "Wine",
  WineLockerStack: "Wine Locker",
  Keyholders: "Keyholders",
  AddKeyholder: "Add New Keyholder",
  EditKeyholder: "Edit Keyholder",
  GiftWine: "Gift a Wine",
  WineGiftConfirmation: "Confirmation",
} as const;
