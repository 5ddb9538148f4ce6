/*
 * Serves the private dining pages: a search for restaurants that take reservations, HTML texts, a
 * small script and PDF documents of a restaurant's rooms. The two inquiry routes only acknowledge
 * a request and store nothing. Texts are looked up by content id and built by functions that get
 * the call, because pictures need its origin and the gallery its brand. The script depends on the
 * markup that the gallery produces.
 */
import { bodyOf, type Call } from "../frame/call";
import { Reply } from "../frame/http";
import type { Routes } from "../frame/router";
import { brands } from "../world/brands";
import { findRestaurant } from "../world/restaurants";
import { search, unknownRestaurant } from "./restaurants";
import { readRoomDocument } from "./room-documents";

const thanks = { statusCode: 200, statusMessage: "Success" };

/**
 * Titles and paragraphs are inserted as HTML, which is what lets callers pass links and bold text.
 */
const section = (title: string, ...paragraphs: string[]) =>
  `<section>\n  <h2>${title}</h2>\n${paragraphs.map((text) => `  <p>${text}</p>\n`).join("")}</section>`;

/**
 * Returns a function and not a string, so that the result fits the `texts` table, whose entries
 * are called for each request.
 */
const occasion = (title: string, text: string) => () =>
  section(title, text, "<a href='/private-dining/sample-menus'>See what we could serve</a>");

/**
 * The labels are centered in their rooms: the first room spans x from 10 to 340, so its texts are
 * at 175, and the second spans 340 to 590, so its texts are at 465. Move both together.
 */
const plan = `<section>
  <h2>Our rooms</h2>
  <svg role="img" aria-label="The Hearth Room beside the Garden Room" viewBox="0 0 600 260" fill="none" stroke="#777" stroke-width="3">
    <path d="M10 10h330v240H10zM340 10h250v160H340z"/>
    <g font-size="20" fill="#444" stroke="none" text-anchor="middle"><text x="175" y="125">The Hearth Room</text><text x="175" y="152">40 seats</text><text x="465" y="85">The Garden Room</text><text x="465" y="112">24 seats</text></g>
  </svg>
</section>`;

function gallery({ origin, session }: Call) {
  // The brand's own picture comes first, so it is the one shown at once. The other two wait in the
  // hidden block.
  const pictures = [brands[session.brand].picture, "banner-wine", "banner-desserts"];
  const [first, ...others] = pictures.map(
    (name) => `<img src="${origin}/pictures/food/${name}.webp" alt="One of our evenings">`,
  );
  // The hidden block has to follow the button directly, because `commonScript` finds the button by
  // its `pd-more` class and reveals the next sibling element. An element between them would be
  // revealed instead.
  return `<section class="pd-gallery">
  <h2>See for yourself</h2>
  ${first}
  <button type="button" class="pd-more">More pictures</button>
  <div hidden>${others.join("\n")}</div>
</section>`;
}

/** The HTML texts of the private dining pages, by content id. */
const texts: Record<string, (call: Call) => string> = {
  privatediningHomeContent: ({ origin }) =>
    `<img src="${origin}/pictures/food/banner-wine.webp" alt="A table set for many">${section(
      "Your evening, your room",
      "From a <b>quiet dinner</b> <i>for twelve</i> to a party of sixty: tell us what you have in mind.",
      "<a href='/private-dining/amenities'>See what our rooms offer</a>",
    )}`,
  galleryContent: gallery,
  floorPlanContent: () => plan,
  amenitiesContent: () => `<section>
  <h2>At your service</h2>
  <ul><li>A host for your party alone</li><li>Screen and microphone</li><li>Your own menu cards</li></ul>
</section>`,
  sampleMenusContent: () => section("Our menus", "Choose one of these, or let the chef suggest."),
  corporateContent: occasion("Work, over dinner", "A meeting that everybody looks forward to."),
  celebrationsContent: occasion("Something to celebrate", "Birthdays, anniversaries, reunions."),
  bridalContent: occasion("For the two of you", "Rehearsal dinners, showers and receptions."),
};

/** Makes the buttons in the private dining texts work. */
const commonScript = `for (const button of document.querySelectorAll(".pd-more")) {
  button.onclick = () => {
    button.nextElementSibling.hidden = false;
    button.remove();
  };
}
`;

export const privateRoomRoutes: Routes = {
  "GET SEARCH_RESTAURANTS_FOR_PRIVATE_DINING": (call) => ({
    restaurants: search(call, ({ takesReservations }) => takesReservations),
  }),
  "POST PRIVATE_DINING": () => thanks,
  "POST GROUP_DINING": () => thanks,

  "POST PRIVATE_DINING_CONTENT": (call) => {
    // Without `contentIds` the answer is an empty object, and an id that is given twice appears
    // once.
    const { contentIds = [] } = bodyOf<{ contentIds: string[] }>(call);
    // An id without a text gets undefined and doesn't stop the others. JSON leaves out such keys.
    return { contentIds: Object.fromEntries(contentIds.map((id) => [id, texts[id]?.(call)])) };
  },
  "GET /pd/common/common.js": () =>
    new Reply(200, commonScript, { "content-type": "text/javascript" }),

  "GET /private-rooms/{number}/{file}": ({ params, session }) => {
    const restaurant = findRestaurant(session.brand, params.number);
    // An unknown restaurant skips the lookup of the document, and a missing document gives the
    // same reply as a missing restaurant.
    const pdf = restaurant && readRoomDocument(restaurant, params.file);
    if (!pdf) return unknownRestaurant();
    return new Reply(200, pdf, { "content-type": "application/pdf" });
  },
};
