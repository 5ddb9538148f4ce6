import * as houses from "../pictures/houses.mjs";
import * as mark from "../pictures/marks.mjs";
import { pictureTable } from "../pictures/picture-table.mjs";
import * as table from "../pictures/tables.mjs";
import * as evening from "./evening.mjs";
import { flagOfTheStates } from "./flag.mjs";
import { headerGround } from "./header-ground.mjs";

/**
 * Pictures that only the web site asks for, written as those of the app are. Phones don't carry
 * them, and they are drawn by themselves: a new one leaves the others as they are.
 */
const photo = (size, scene, options) => ({ size, scale: 1, scene, ending: "webp", ...options });
const like = (name) => ({ sameAs: name });
/** Behind words on a page. */
const band = (width, height) => ({
  size: [width, height],
  scale: 2,
  art: mark.cornerMark({ width, height }),
});
/** The same, so pale that the brand's own letters and outlined buttons can be read on it. */
const paleBand = (width, height) => ({
  ...band(width, height),
  art: (brand) => {
    const colors = { ...brand.colors, tint: `${brand.colors.tint}40` };
    return mark.cornerMark({ width, height })({ ...brand, colors });
  },
});

export const sitePictures = {
  // Headers
  "cart-header-bg": { size: [384, 384], scale: 1, art: headerGround },
  "header-texture": { sameAs: "cart-header-bg", only: ["DZ"] },

  // The menu
  "order-settings-bg-texture-one": like("order-settings-bg-texture-two"),

  // The eClub
  "join-eclub-background": like("join-eclub-bg-desktop"),
  "join-eclub-bg-desktop": photo([1280, 400], table.spread([3, 0, 2, 1, 4], { gap: 262 })),
  "join-eclub-building": photo([780, 440], houses.houseOf, { zoom: 1.44 }),
  "join-eclub-text": like("phone-in-hand-modal"),

  // The account
  "ma-bg": photo([1280, 800], table.laidTable, { zoom: 2.2 }),

  // Help and receipts
  "faqs-header-bg-mobile": band(390, 200),
  "faqs-header-bg-desktop": band(1280, 280),
  "faqs-bg-mobile": like("faqs-header-bg-mobile"),
  "faqs-bg-desktop": like("faqs-header-bg-desktop"),
  "contactus-confirmation-bg-mobile": band(390, 640),
  "contactus-confirmation-bg-desktop": photo([1280, 640], table.spread([3, 1, 0, 2, 4]), {
    zoom: 1.2,
  }),
  "receipt-portal-heading-section": like("faqs-header-bg-desktop"),
  "receipt-portal-confirmation-bg-mobile": like("contactus-confirmation-bg-mobile"),
  "receipt-portal-confirmation-bg-desktop": like("contactus-confirmation-bg-desktop"),

  // Reservations
  "reservation-wide-img": like("join-eclub-bg-desktop"),

  // A restaurant
  "rd-waitlist-bg-desktop": paleBand(640, 240),
  "rd-about-bg-desktop": paleBand(1280, 800),

  // Private dining
  "cover-bg-img": {
    size: [1248, 1248],
    scale: 1,
    art: (brand) => mark.repeat(mark.marksPattern({ opacity: 0.05 })(brand), 96, 13),
    only: ["NQ"],
  },
  "pd-phone-flag": { size: [38, 20], scale: 3, art: flagOfTheStates, shared: true },
  "pd-bg-image": like("join-eclub-bg-desktop"),
  "pd-req-bg": like("ma-bg"),

  // Live music and happy hour
  "live-music-bg": {
    size: [1280, 1200],
    scale: 1,
    art: evening.staves({ width: 1280, tops: [140, 640, 1060] }),
  },
  "live-music-bg-mobile": {
    size: [390, 1000],
    scale: 2,
    art: evening.staves({ width: 390, tops: [90, 480, 880] }),
  },
  "live-music-title-bg": { size: [651, 159], scale: 2, art: evening.nameBoard },
  "talent-section-bg": {
    size: [980, 200],
    scale: 1,
    art: evening.instruments({ width: 980, height: 200, size: 130 }),
  },
  "talent-section-bg-mobile": {
    size: [326, 220],
    scale: 2,
    art: evening.instruments({ width: 326, height: 220, size: 46 }),
  },
  "water-stroke": { size: [600, 80], scale: 1, art: evening.brushStroke },
};
for (const entry of Object.values(sitePictures)) {
  entry.size ??= (sitePictures[entry.sameAs] ?? pictureTable[entry.sameAs]).size;
}
