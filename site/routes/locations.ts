import { handle } from "vornix/foundation/handle";
import { inTitleCase } from "vornix/foundation/in-title-case";
import { t } from "vornix/foundation/texts";
import { askForRestaurant } from "../start/early-answers";
import { page, type Routes } from "./route";

const search = page(
  "LocationSearch",
  async () => (await import("vornix/features/restaurants/web/page/location-search")).LocationSearch,
  {
    title: "Find a Restaurant",
    // Links to a restaurant that can't be shown lead here, where guests are told once.
    begin({ appMessages, platformUtil }, { query }) {
      if (query.invalidRest !== "true") return;
      appMessages.showError(
        t("text.site.no_restaurant.title", "We can't show this restaurant"),
        t(
          "text.site.no_restaurant.message",
          "It may have closed, or its link is out of date. You can look for another one here.",
        ),
      );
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
      ask: ({ params }) => askForRestaurant(params.number),
      loadWaiting: async () =>
        (await import("vornix/features/restaurants/web/details/details-in-waiting"))
          .DetailsInWaiting,
      begin({ platformUtil, restaurant, user }, { params: { number }, query }) {
        void handle(restaurant?.fetchLocationRestaurant(user.currentUserLocation, number));
        // Guests who leave the line come here, where they are told once.
        if (query.from !== "cancel_waitlist") return;
        restaurant?.showCancelWaitlistSuccessMessage();
        platformUtil.removeUrlParam("from");
      },
    },
  ),
};
