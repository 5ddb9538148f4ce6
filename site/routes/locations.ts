import { endpoints } from "vornix/api/endpoints";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inTitleCase } from "vornix/foundation/in-title-case";
import { isSwitchedOn } from "vornix/foundation/switches";
import { t } from "vornix/foundation/texts";
import { commonData, prefetchRestaurant, prefetchRestaurantChoices } from "../start/prefetch";
import { page, type Routes } from "./route";

/** Loads the search form for the window and the brand, in parallel with the page's code. */
async function loadForm() {
  const { attributes } = await commonData;
  if (isSwitchedOn(attributes?.configs?.locationSearchByState))
    return import("vornix/features/restaurants/web/page/location-search-by-state");
  return innerWidth < 768
    ? import("vornix/features/restaurants/web/page/location-search-mobile")
    : import("vornix/features/restaurants/web/page/location-search-desktop");
}

const search = page(
  "LocationSearch",
  async () => {
    loadForm().catch(() => {});
    return (await import("vornix/features/restaurants/web/page/location-search")).LocationSearch;
  },
  {
    title: "Find a Restaurant",
    prefetch: () => prefetchRestaurantChoices(endpoints.SEARCH_RESTAURANT),
    loadShell: async () =>
      (await import("vornix/features/restaurants/web/search/search-shell")).SearchShell,
    // Links to a restaurant that can't be shown redirect here.
    begin({ appMessages, platformUtil }, { query }) {
      if (query.invalidRest !== "true") return;
      appMessages.showError(
        t("text.site.no_restaurant.title", "We can't show this restaurant"),
        t(
          "text.site.no_restaurant.message",
          "It may have closed, or its link is out of date. You can look for another one here.",
        ),
      );
      // Otherwise, a reload would show the message again.
      platformUtil.removeUrlParam("invalidRest");
    },
  },
);

export const routes: Routes = {
  "/locations/location-search": search,
  "/locations/all-locations": search,
  "/locations/{state}/{city}/{name}/{number}": page(
    "RestaurantDetails",
    async () =>
      (await import("vornix/features/restaurants/web/details/restaurant-details"))
        .RestaurantDetails,
    {
      title: ({ params }) => inTitleCase(params.name),
      prefetch: ({ params }) => prefetchRestaurant(params.number),
      loadShell: async () =>
        (await import("vornix/features/restaurants/web/details/details-shell")).DetailsShell,
      begin({ platformUtil, restaurant, user }, { params: { number }, query }) {
        void ignoreFailure(restaurant?.fetchLocationRestaurant(user.currentUserLocation, number));
        // The waitlist redirects guests here when they leave it.
        if (query.from !== "cancel_waitlist") return;
        restaurant?.showCancelWaitlistSuccessMessage();
        // Otherwise, a reload would show the message again.
        platformUtil.removeUrlParam("from");
      },
    },
  ),
};
