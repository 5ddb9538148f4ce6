/*
 * Maps picture names to descriptions of how each is made: a size, often a number of dots for a
 * point, and a `scene` or `art` function to be called later. Small makers fill in what pictures of
 * one kind have in common, and the drawing itself is left to the modules for tables, phones,
 * places, bottles, houses and marks. An entry made by `like` has no drawing of its own; once
 * pictureTable is complete, a loop gives it the size of the picture it names. The last table also
 * gets a restaurant for each brand in `brands`.
 */
import { brands } from "../brands.mjs";
import { wines } from "../food/dishes/drinks.mjs";
import * as cellar from "./cellar.mjs";
import * as houses from "./houses.mjs";
import * as mark from "./marks.mjs";
import * as phones from "./phones.mjs";
import * as place from "./places.mjs";
import * as table from "./tables.mjs";

/**
 * Every picture that a screen may ask for by name.
 *   size     width and height in points; `scale` is how many dots a point has (3, photographs 2)
 *   scene    draws it as things on a table, lit from above; `zoom` brings them nearer
 *   art      draws it flat, as SVG
 *   fine     has straight edges and soft shadows on nothing, at twice the size of file
 *   shared   looks the same for every brand
 *   inTheme  has the colours of the theme that a phone draws in
 *   sameAs   shows what another picture shows
 *   only     the brands that have such screens; the others don't carry it along
 */
const photo = (size, scene, options) => ({ size, scale: 2, scene, ...options });
/**
 * Sets no scale, so the usual 3 holds unless options bring another, as `ground` does. Options are
 * spread last and win over size and art too.
 */
const flat = (size, art, options) => ({ size, art, ...options });
/**
 * A ground that repeats, or covers an area as it is. A browser counts the dots of what it repeats
 * as points, so it has one dot for each.
 */
const tile = (art) => ({
  size: [384, 384],
  scale: 1,
  inTheme: true,
  // The `art` given to tile is a function of the brand that returns the pattern, so callers pass
  // mark.weave() with its brackets and not mark.weave. The numbers hang together: 96 times 4 is
  // the 384 of the size, and a change to one needs a change to the other.
  art: (brand) => mark.repeat(art(brand), 96, 4),
});
/** A ground that covers the width of a phone once. */
const ground = (height, art, scale = 2) =>
  flat([390, height], art({ width: 390, height }), { scale, inTheme: true });
/**
 * Holds nothing but the name, so whoever reads the entry has to follow sameAs for the drawing and
 * its options. Name a picture that has a drawing itself, as the entries below do: the loop after
 * the table looks just one step back for the size.
 */
const like = (name) => ({ sameAs: name });
/**
 * Spread into an entry, this limits it to one brand. It has to be repeated where `like` names such
 * a picture, because `like` doesn't carry `only` along; winelocker-landing does so.
 */
const ofLockers = { only: ["QN"] };
const lockerSlide = (...things) => photo([390, 700], cellar.slide(...things), ofLockers);
const lockerBand = (height, ...things) =>
  photo([390, height], cellar.band(...things), { ...ofLockers, zoom: 0.47 });
/**
 * The code is settled when the table is built, not by the brand being drawn, which is why the
 * result can be shared: every brand gets the whole row of club pictures.
 */
const club = (code) => flat([100, 48], mark.club(code), { shared: true });

/** What the first steps tell, by brand, in the order of the texts on them. */
const stepsOf = {
  PQ: ["order", "waitlist", "find", "account"],
  DZ: ["account", "pay", "order", "waitlist"],
  FW: ["order", "find", "account", "waitlist"],
  MQ: ["account", "waitlist", "find", "order"],
  A38: ["reserve", "order", "account", "find"],
  NQ: ["welcome", "order", "find", "waitlist"],
  QN: ["welcome", "reserve", "wine", "order"],
};
/**
 * Finds the drawing only when the picture is made, by brand.code: for DZ, number 1 is "pay", and
 * for QN, number 2 is "wine". A code without a list of its own, such as UZ or JX, takes the list
 * of PQ. Numbers run from 0 to 3, and each word in stepsOf has to be a key of phones.steps, or the
 * call fails.
 */
const step = (number) =>
  photo(
    [390, 640],
    (k, brand) => phones.steps[(stepsOf[brand.code] ?? stepsOf.PQ)[number]](k, brand),
    { fine: true },
  );

/**
 * Some makers are passed as they are and others are called first. table.laidTable is itself the
 * scene, while table.spread([3, 0]) returns one; in the same way `ground` calls mark.cornerMark
 * with the size, but `tile` wants the result of mark.marksPattern(). Mixing these up puts the
 * wrong kind of value into the entry.
 */
export const pictureTable = {
  "hero-image": photo([390, 520], table.laidTable),

  "rd-about-bg-mobile": ground(320, mark.cornerMark),
  "rd-timings-bg-mobile": ground(360, mark.cornerMark),
  "phone-in-hand-modal": { size: [82, 100], scene: phones.inHand, fine: true },

  "menu-item-details-top-image": photo([390, 260], table.emptyPlace),
  "sodium-indicator": flat([24, 22], mark.sodium, { shared: true }),
  "order-settings-bg-texture-two": tile(mark.marksPattern()),
  "togo-delivery-modal-pickup": { size: [60, 60], scene: table.toGoBag, zoom: 0.24 },

  "empty-cart": { size: [150, 160], scene: table.emptyBag, zoom: 0.58 },
  "breadstick-tilted": { size: [64, 64], scene: table.bread, zoom: 0.36 },

  "bg-texture": tile(mark.weave()),
  "delivery-img": photo([300, 300], table.packed),
  "confirm-pickup-texture-bg": tile(mark.marksPattern({ opacity: 0.05, size: 20 })),

  "gratuity-texture": tile(mark.weave({ opacity: 0.035 })),
  "slider-end": flat([30, 30], mark.sliderThumb, { inTheme: true }),
  "geo-trust-secured-card": flat([60, 30], mark.secured, { shared: true }),
  "mobile-visa-logo": flat([42, 12], mark.cardNames.visa, { shared: true }),
  "mobile-mastercard": flat([36, 24], mark.cardNames.mastercard, { shared: true }),
  "mobile-discover-card": flat([66, 12], mark.cardNames.discover, { shared: true }),
  "american-express-logo": flat([60, 18], mark.cardNames.americanExpress, { shared: true }),
  "jcb-card-logo": flat([30, 14], mark.cardNames.jcb, { shared: true }),

  "orvalo-map": photo([390, 200], place.wholeMap),
  "order-confirmation-car": { size: [280, 180], scale: 2, scene: place.parkedCar },
  "location-access-modal-icon": { size: [165, 153], scene: place.foldedMap },
  "curbside-waiting-stand": { size: [106, 178], scene: place.waitingStand },
  "curbside-checkin-togo": { size: [140, 176], scene: place.parkingSign },
  "parking-board": like("curbside-checkin-togo"),
  "track-your-order-bg": photo([390, 130], table.packedWide, { zoom: 0.9 }),
  "green-bg-tick": flat([30, 30], mark.tick, { shared: true }),

  "mobile-pay-table-tent-scan": { size: [180, 160], scene: phones.scanTent, fine: true },
  "mobile-pay-check-scan": { size: [160, 190], scene: phones.scanCheck, fine: true },
  "mobile-pay-check-scan-closeup": { size: [180, 120], scene: phones.checkFoot, fine: true },
  "mobile-pay-restaurant": { size: [180, 160], scene: phones.paidAndGone, fine: true },
  "mobile-pay-cards": { size: [160, 130], scene: phones.fannedCards, fine: true },
  "mobile-pay-scan-guidelines": {
    size: [300, 260],
    scale: 2,
    scene: phones.whereTheCodeIs,
    fine: true,
  },
  "mobile-pay-check-error": { size: [170, 180], scene: phones.checkWithClock, fine: true },
  "mobile-pay-web-img": { size: [120, 170], scene: phones.oneCheck, fine: true },

  jw_no_wait: { size: [160, 96], scene: table.freeTable, zoom: 0.48 },
  jw_unavailable: {
    size: [160, 96],
    // A wrapper is needed here to add the third argument; jw_no_wait passes the same function bare
    // and so goes without it.
    scene: (k, brand) => table.freeTable(k, brand, { isTaken: true }),
    zoom: 0.48,
  },
  "remote-checkin-bg-img": photo([390, 120], table.tableEdge),
  "wcac-order-ahead-bg-img": like("order-ahead-bg-img"),
  "order-ahead-bg-img": photo([390, 190], table.spread([3, 0])),
  "pre-checkin-bg-color": ground(300, mark.wash, 1),
  "wine-while-you-wait": { size: [48, 48], scene: table.wineOnly, zoom: 0.33 },
  "phone-in-hand": like("phone-in-hand-modal"),
  "waitlist-location-header-bg-texture": tile(mark.marksPattern({ opacity: 0.06, size: 18 })),

  "quality-story-bg-img": like("order-ahead-bg-img"),

  "winelocker-onboarding-1": lockerSlide(["old", -130], ["red", -20], ["white", 90]),
  "winelocker-onboarding-2": lockerSlide(["glass red", -120, 0.8], ["red", 10], ["rose", 120]),
  "winelocker-onboarding-3": lockerSlide(
    ["glass white", -145, 0.8],
    ["glass red", 0, 0.8],
    ["glass rose", 145, 0.8],
  ),
  "winelocker-landing": { ...like("winelocker-onboarding-1"), ...ofLockers },
  "my-wine-lockers-hero": lockerBand(180, ["old", 60], ["red", 170], ["white", 280]),
  "wine-locker-history-hero": lockerBand(120, ["sparkling", 110], ["rose", 220], ["old", 330]),
  "keyholders-header": lockerBand(
    150,
    ["red", 60],
    ["glass red", 190, 0.8],
    ["glass red", 320, 0.8],
  ),
  "wine-gift-confirmation": {
    size: [120, 120],
    scene: cellar.bottleAndGlass,
    zoom: 0.33,
    fine: true,
    ...ofLockers,
  },
  "wine-sample-image": {
    size: [32, 77],
    scene: cellar.bottle("red"),
    zoom: 0.22,
    fine: true,
    ...ofLockers,
  },

  "reservation-img": like("order-ahead-bg-img"),

  "locations-infographic": { size: [112, 104], scene: place.mapAndGlass, zoom: 0.7 },
  "brand-circle": flat([160, 160], mark.emblem),

  "mobile-onboarding-screen-ios-01": step(0),
  "mobile-onboarding-screen-ios-02": step(1),
  "mobile-onboarding-screen-ios-03": step(2),
  "mobile-onboarding-screen-ios-04": step(3),
  "mobile-onboarding-screen-android-01": like("mobile-onboarding-screen-ios-01"),
  "mobile-onboarding-screen-android-02": like("mobile-onboarding-screen-ios-02"),
  "mobile-onboarding-screen-android-03": like("mobile-onboarding-screen-ios-03"),
  "mobile-onboarding-screen-android-04": like("mobile-onboarding-screen-ios-04"),

  "pq-club": club("PQ"),
  "dunmarrow-club": club("DZ"),
  "fenwise-club": club("FW"),
  "mallow-club": club("MQ"),
  "nuvamar-club": club("NQ"),
  "quarr-club": club("QN"),
  "ulverdan-club": club("UZ"),
  "ambervale-club": club("A38"),
  "jx-club": club("JX"),

  "chicken-alfredo-togo-bag": like("delivery-img"),
  "a-to-go-specialist": like("track-your-order-bg"),
  "when-you-arrive": like("order-confirmation-car"),
  "check-in-using": like("phone-in-hand-modal"),
  recaptcha: flat([150, 48], mark.humanCheck),
  "bestseller-bg": like("order-ahead-bg-img"),
  "waitlist-bannerBg": like("order-settings-bg-texture-two"),
  "order-confirmation-suggestion-1": like("order-ahead-bg-img"),
  "soup-salad-sticks": like("order-ahead-bg-img"),
  "menu-listing-sodium-warning": like("sodium-indicator"),
  "waiter-taking-order": like("order-ahead-bg-img"),
  "background-texture": like("bg-texture"),
};
// Runs after the whole table exists, so an entry may name a picture that stands further down, as
// wcac-order-ahead-bg-img does. Sizes already set are kept. A name that isn't in the table, or an
// entry with neither size nor sameAs, stops the module from loading with a TypeError. Only the
// size is copied, and it is the same array, so changing it in place would change both pictures.
for (const entry of Object.values(pictureTable)) entry.size ??= pictureTable[entry.sameAs].size;

/** Pictures that belong to no brand. */
export const commonPictures = {
  "background-texture": tile(mark.weave({ ground: "#F6F3EE" })),
  "linen-texture": tile(mark.weave({ ground: "#EFE9DF", opacity: 0.07 })),
};

/** What a phone shows before the app runs, and a browser in its tab; `dots` wide and high. */
const beforeStart = (dots, art) => ({ size: [dots, dots], scale: 1, art, view: 100 });
/**
 * With a scale of 1 the sizes are the dots of the finished image, from 48 for the browser's tab to
 * 1024 for the app's icons. The same view of 100 goes with each of them, whatever its size.
 */
export const appPictures = {
  "app-icon": beforeStart(1024, mark.appIcon),
  "adaptive-icon": beforeStart(1024, mark.appMark),
  "notification-icon": beforeStart(96, mark.notificationMark),
  splash: beforeStart(1024, mark.splash),
  favicon: beforeStart(48, mark.favicon),
};

/** For the sandbox services' menus: a band for each course, and restaurants from the street. */
const band = (wood, dishes, scale = 0.66) => ({
  size: [780, 260],
  scale: 1,
  scene: table.band(wood, dishes, scale),
});
/**
 * Takes the glasses as objects that describe their shape and colours, where `band` takes dishes by
 * name. The scale is set as the entry's zoom here, while `band` hands it to table.band.
 */
const onBar = (room, glasses) => ({
  size: [780, 260],
  scale: 1,
  zoom: 0.66,
  scene: table.barBand(room, glasses),
});
const house = (brand) => ({
  size: [780, 440],
  scale: 1,
  zoom: 1.32,
  // Leaves out the second argument that other scenes use: the brand is fixed when the entry is
  // made, so one run can draw the houses of all brands.
  scene: (k) => houses.houseOf(k, brand),
});
/**
 * Uses the same scene as wine-sample-image, with more room and a larger zoom, and isn't limited to
 * one brand.
 */
const bottle = (name) => ({
  size: [120, 280],
  scale: 1,
  scene: cellar.bottle(name),
  zoom: 0.78,
  fine: true,
});
/**
 * The restaurants at the end come from `brands`, one for each key, so QN gives restaurant-QN and a
 * new brand needs no line here. The key is set as `code` before the brand is spread, so a code
 * that the brand itself holds would win. Trays take a smaller scale, 0.54 instead of 0.66.
 */
export const menuPictures = {
  "bottle-red": bottle("red"),
  "bottle-white": bottle("white"),
  "bottle-rose": bottle("rose"),
  "bottle-sparkling": bottle("sparkling"),
  "banner-salads": band("ash", ["greek-salad", "caesar-salad", "beet-goat-cheese-salad"]),
  "banner-soups": band("oak", ["tomato-soup", "minestrone", "clam-chowder"]),
  "banner-starters": band("oak", ["calamari", "stuffed-mushrooms", "coconut-shrimp"]),
  "banner-pasta": band("oak", ["fettuccine-alfredo", "spaghetti-meatballs", "lasagna"]),
  "banner-grill": band("walnut", ["sirloin", "ribeye", "lamb-chops"]),
  "banner-seafood": band("grey", ["grilled-salmon", "steamed-lobster", "seared-scallops"]),
  "banner-burgers": band("walnut", ["fish-tacos", "cheeseburger", "club-sandwich"]),
  "banner-pizza": band("slate", ["margherita-pizza", "vegetable-flatbread", "pepperoni-pizza"]),
  "banner-children": band("ash", ["kids-spaghetti", "kids-burger", "kids-chicken-fingers"]),
  "banner-sides": band("walnut", ["green-beans", "french-fries", "rice-pilaf"]),
  "banner-desserts": band("marble", ["chocolate-cake", "fruit-tart", "cheesecake"]),
  "banner-wine": onBar("cellar", [wines.white, wines.rose, wines.red, wines.sparkling]),
  "banner-drinks": onBar("coast", [
    { shape: "coupe", color: "#dbe88f", deep: "#a9c155", fill: 0.06, salt: true },
    { shape: "hurricane", color: "#f09a34", deep: "#c2481a", fill: 0.08, ice: 4 },
    { shape: "highball", color: "#f6a9a6", deep: "#de6a76", fill: 0.1, ice: 4 },
    { shape: "pint", color: "#e8a52c", deep: "#a9660f", fill: 0.02, foam: "#fdf4dd" },
  ]),
  "banner-brunch": band("oak", ["omelette", "pancakes", "eggs-benedict"]),
  "banner-catering": band("oak", ["salad-tray", "pasta-tray", "sandwich-platter"], 0.54),
  ...Object.fromEntries(
    Object.entries(brands).map(([code, brand]) => [
      `restaurant-${code}`,
      house({ code, ...brand }),
    ]),
  ),
};
