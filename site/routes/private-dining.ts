import { endpoints } from "vornix/api/endpoints";
import { BRAND_RULE_TABLE } from "vornix/foundation/brands/rule-table";
import { inTitleCase } from "vornix/foundation/in-title-case";
import { conceptCode } from "../environment";
import { prefetchRestaurants } from "../start/prefetch";
import { page, type Redirect, type Routes } from "./route";

/** The path of brands without a path of their own for private dining. */
const usualPath = "/private-dining";
const path = BRAND_RULE_TABLE[conceptCode]?.privateDiningURLPath ?? usualPath;

/** The brand's name for private dining, for example "Group Dining". */
const eventName = inTitleCase(path.slice(1));

type LandingPages = typeof import("vornix/features/private-dining/web/landing/landing-pages");

const landing = (name: string, pageName: keyof LandingPages): Routes => {
  const route = `${path}/${name}` as const;
  return {
    [route]: page(
      "PrivateDining",
      async () =>
        (await import("vornix/features/private-dining/web/landing/landing-pages"))[pageName],
      {
        title: name === "home" ? eventName : inTitleCase(name),
        header: { isPrivateDiningPage: true },
        loadShell: async () =>
          (await import("vornix/features/private-dining/web/landing/landing-shell")).LandingShell,
        props: () => ({ route }),
      },
    ),
  };
};

const home: Redirect = { to: () => `${path}/home` };

export const routes: Routes = {
  [usualPath]: home,
  [path]: home,
  ...(path !== usualPath && {
    [`${usualPath}/{page}`]: { to: ({ params }) => `${path}/${params.page}` },
  }),
  ...landing("home", "HomePage"),
  ...landing("gallery", "GalleryPage"),
  ...landing("floor-plans", "FloorPlan"),
  ...landing("amenities", "Amenities"),
  ...landing("sample-menus", "MenuPage"),
  // The site's settings may link to either path of a page.
  ...landing("corporate", "CorporateEvents"),
  ...landing("corporate-events", "CorporateEvents"),
  ...landing("celebrations", "Celebrations"),
  ...landing("bridal", "BridalEvents"),
  ...landing("bridal-events", "BridalEvents"),
  [`${path}/make-a-request`]: page(
    "PrivateDining",
    async () =>
      (await import("vornix/features/private-dining/web/request/request-flow")).RequestFlow,
    {
      title: "Make a Request",
      hasSteps: true,
      header: { isPrivateDiningPage: true },
      loadShell: async () =>
        (await import("vornix/features/private-dining/web/request/request-shell")).RequestShell,
      skipShellFor: "step",
      prefetch: () => prefetchRestaurants(endpoints.SEARCH_RESTAURANTS_FOR_PRIVATE_DINING),
    },
  ),
  "/private-dining/confirmation": page(
    "PrivateDining",
    async () =>
      (await import("vornix/features/private-dining/web/confirmation/private-dining-confirmation"))
        .PrivateDiningConfirmation,
    { title: "Thank You", endsVisit: true, header: { isPrivateDiningPage: true } },
  ),
};
