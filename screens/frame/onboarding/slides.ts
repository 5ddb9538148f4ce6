interface SlideText {
  heading: string;
  /** "/n" begins a new line. */
  message: string;
}

/** The introduction's texts by brand. Each slide has a picture with the same number. */
export const slides: Record<string, SlideText[] | undefined> = {
  PQ: [
    {
      heading: "Easily Order and Reorder",
      message: "Now it is even easier to Order or Reorder your Pennafor favorites To Go.",
    },
    {
      heading: "Join Waitlist",
      message:
        "Save time waiting at the restaurant. Easily check wait times and add your name to the waitlist before you arrive.",
    },
    {
      heading: "Find your nearest Pennafor",
      message: "Search for your nearest Pennafor to get directions, hours of operation, and more.",
    },
    {
      heading: "Create an Account",
      message:
        "Create an account to save your preferred Pennafor locations and method of payment for easy, quick ordering.",
    },
  ],
  DZ: [
    {
      heading: "Make It Yours",
      message: "Create an account to keep your favorite Dunmarrow and your cards at hand.",
    },
    {
      heading: "Pay from Your Phone",
      message: "Done with dinner? Pay your check with Mobile Pay and go whenever you like.",
    },
    {
      heading: "Order and Reorder",
      message: "Order ahead for pickup, and reorder your favorites with a few taps.",
    },
    {
      heading: "Skip the Wait",
      message: "See the wait times and join the waitlist before you leave home.",
    },
  ],
  FW: [
    {
      heading: "Order and Reorder",
      message: "Your favorites, ready to go./nReorder them with a few taps.",
    },
    {
      heading: "Find Your Fenwise",
      message: "Look up the restaurant nearest to you, its hours and the way there.",
    },
    {
      heading: "Create an Account",
      message: "Save your favorite restaurant and your cards for quicker orders.",
    },
    {
      heading: "Join the Waitlist",
      message: "Put your name down before you arrive, and spend less time waiting.",
    },
  ],
  MQ: [
    {
      heading: "Create an Account",
      message: "Save your favorite Mallowmere and your cards for quicker orders.",
    },
    {
      heading: "Join the Waitlist",
      message: "See the wait times and put your name down before you arrive.",
    },
    {
      heading: "Find Your Mallowmere",
      message: "Look up the restaurant nearest to you, its hours and the way there.",
    },
    {
      heading: "Order and Reorder",
      message: "Take your favorites home, and reorder them with a few taps.",
    },
  ],
  A38: [
    {
      heading: "Reserve Your Table",
      message: "Choose a day and a time, and we will have your table ready.",
    },
    {
      heading: "Order and Reorder",
      message: "Order ahead for pickup, and reorder your favorites with a few taps.",
    },
    {
      heading: "Create an Account",
      message: "Save your favorite Ambervale 38 and your cards for quicker orders.",
    },
  ],
  NQ: [
    {
      heading: "Welcome to Nuvamar",
      message: "Our menu, your orders and your place in line, now on your phone.",
    },
    {
      heading: "Your Favorites To Go",
      message: "Order ahead for pickup, and reorder what you love with a few taps.",
    },
    {
      heading: "Find Your Nuvamar",
      message: "Look up the restaurant nearest to you, its hours and the way there.",
    },
    {
      heading: "Save Your Spot",
      message: "Join the waitlist before you arrive, and spend less time waiting.",
    },
  ],
  QN: [
    {
      heading: "Welcome to Quarrington",
      message: "Our menu, your reservations and your orders, all in one place.",
    },
    {
      heading: "Reserve a Table",
      message: "Choose the evening and the hour, and leave the rest to us.",
    },
    {
      heading: "Explore the Wine List",
      message: "Read the wine list of your restaurant before you arrive.",
    },
    {
      heading: "Order Online",
      message: "Enjoy Quarrington at home. Order ahead, and pick it up when it suits you.",
    },
  ],
};
