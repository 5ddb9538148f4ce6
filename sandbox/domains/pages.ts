import type { Call } from "../frame/call";
import { Reply, redirect } from "../frame/http";
import type { Routes } from "../frame/router";
import { brands, isConceptCode } from "../world/brands";
import { pageOf } from "./page";

/** The badges of the menu: a sign on a colored disc. */
const badges: Record<string, [sign: string, color: string]> = {
  new: ["N", "#2f6f4f"],
  favorite: ["♥", "#b3372f"],
  spicy: ["!", "#d9622b"],
  vegetarian: ["V", "#4d8a3a"],
  "gluten-sensitive": ["G", "#b58a2c"],
  light: ["L", "#3d7ea6"],
  sodium: ["Na", "#333333"],
};

/**
 * A name without an entry in the table gets a gray disc with a dot instead of an error, so a menu
 * with a new kind of badge still shows a picture.
 */
function badge({ params }: Call) {
  const [sign, color] = badges[params.name] ?? ["·", "#777777"];
  // Two characters need a smaller font to fit into the disc: `Na` gets 11 and `N` gets 14.
  const size = sign.length > 1 ? 11 : 14;
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24"><circle cx="12" cy="12" r="12" fill="${color}"/><text x="12" y="17" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${size}" fill="#fff">${sign}</text></svg>`;
  return new Reply(200, picture, { "content-type": "image/svg+xml" });
}

/**
 * The topics are functions because their texts mention the brand, which is known only when a
 * request arrives. The content of a pair is HTML, and the pairs keep this order in the response.
 */
const entries: Record<string, (brand: string) => [name: string, content: string][]> = {
  faq: (brand) => [
    ["How do I change my order?", "<p>Call the restaurant until the kitchen has begun.</p>"],
    [
      "Where do I park for curbside pickup?",
      "<p>Follow the signs, and check in with your phone.</p>",
    ],
    ["Can I pay at the restaurant?", "<p>Yes, for pickup orders.</p>"],
    ["Does a gift card expire?", `<p>A ${brand} gift card doesn't expire.</p>`],
  ],
  privacy: (brand) => [
    ["What we keep", `<p>${brand} keeps what it needs to serve you, and no more.</p>`],
    ["Your choices", "<p>Ask us any time what we know about you, or to delete it.</p>"],
  ],
  legal: (brand) => [
    ["Terms of use", `<p>Please use the ${brand} app kindly.</p>`],
    ["Allergens", "<p>Our kitchens handle nuts, milk, eggs, wheat, soy, fish and shellfish.</p>"],
  ],
};

/** The request can name the brand in `conceptCode`. */
const settingsPage = ({ params, query, session }: Call) => {
  // A missing or unknown code falls back to the session's brand, so the lookup in `brands` gets a
  // valid key from the query or none from it.
  const { name } = brands[isConceptCode(query.conceptCode) ? query.conceptCode : session.brand];
  // A topic without an entry gets the legal texts. The `legal` key must therefore stay, or this
  // call would fail for such topics.
  const found = (entries[params.topic] ?? entries.legal)(name);
  return { mainContent: found.map(([name, content]) => ({ name, content })) };
};

/** Returns a placeholder for a page of the brand's web site. */
const plainPage =
  (title: string) =>
  ({ session: { brand } }: Call) => {
    // The title is fixed when the route table is built, but the brand is read at each request, so
    // one route serves all brands.
    const { name, description } = brands[brand];
    const content = `<p>${description}</p><p>This page belongs to the web site of ${name}.</p>`;
    return pageOf(brand, title, content);
  };

export const pageRoutes: Routes = {
  "GET /indicators/{name}.svg": badge,
  "GET GET_SETTING_DATA_API /api/v1/{topic}": settingsPage,
};

/**
 * Redirects localhost to the brand's own host. Requests to other addresses get a page that names
 * this host, because other devices can't open it.
 */
function openSite({ origin, path, query, session: { brand } }: Call) {
  const { protocol, hostname, port } = new URL(origin);
  const host = `${brand.toLowerCase()}.localhost:${port}`;
  // An empty query gives an empty string, and the `&&` below then leaves out the question mark as
  // well.
  const search = new URLSearchParams(query).toString();
  // The comparison is exact on purpose of the redirect's target: `ab.localhost` doesn't match, so
  // a request that comes back to this handler gets the page below and not another redirect.
  if (hostname === "localhost") {
    return redirect(`${protocol}//${host}${path}${search && `?${search}`}`);
  }
  const { name, description } = brands[brand];
  const content = `<p>${description}</p><p>The web site of ${name} opens on the computer that serves it, at ${host}.</p>`;
  return pageOf(brand, "Our web site", content);
}

export const linksToSite: Routes = { "GET /": openSite, "GET /{page...}": openSite };

/** Placeholders for web pages that `site/` doesn't have. */
export const webSiteRoutes: Routes = {
  "GET /menu-pdf/{number}": plainPage("Our menu"),
  "GET /store/{name}": plainPage("Get our app"),
  "GET /careers/{number}": plainPage("Work with us"),
  "GET /talent": plainPage("Play at our restaurants"),
  "GET /partner/{page...}": plainPage("Our partner"),
  "GET /privacy-notice": plainPage("Privacy"),
  "GET /privacy-policy/": plainPage("Privacy"),
  "GET /legal-notices": plainPage("Legal notices"),
  "GET /gift-cards": plainPage("Gift cards"),
  "GET /faqs": plainPage("Questions and answers"),
  "GET /allergens": plainPage("Allergens"),
  "GET /nutrition": plainPage("Nutrition"),
  // The privacy portal
  "GET /webform/{name}": plainPage("Your data"),
};
