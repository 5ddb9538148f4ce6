import { endpoints } from "vornix/api/endpoints";
import { isSwitchedOn } from "vornix/foundation/switches";
import { commonData, prefetchRestaurantChoices } from "../start/prefetch";
import { page, type Routes } from "./route";

/** Guests without a restaurant first choose one, unless the address names it. */
const choosesRestaurant = {
  loadShell: async () =>
    (await import("vornix/features/restaurants/web/picker/picker-shell")).PickerShell,
  skipShellFor: "setRestaurant",
};

/** Loads what the page may need for choosing a restaurant, in parallel with the page's code. */
async function loadPicker() {
  const { attributes, hasRestaurant } = await commonData;
  if (hasRestaurant || isSwitchedOn(attributes?.configs?.locationSearchByState)) return;
  await import("vornix/features/restaurants/web/picker/preferred-location-map");
}

const happyHour = page(
  "HappyHour",
  async () => {
    loadPicker().catch(() => {});
    return (await import("vornix/features/happy-hour/web/page/happy-hour-page")).HappyHour;
  },
  {
    title: "Happy Hour",
    ...choosesRestaurant,
    prefetch: async ({ query }) =>
      query.setRestaurant
        ? undefined
        : prefetchRestaurantChoices(
            endpoints.SEARCH_RESTAURANT,
            ({ features }) =>
              features?.showHappyHour && features.allowPreferredLocation && !features.isComingSoon,
          ),
    props: ({ query }) => ({ restaurantNumber: query.setRestaurant }),
  },
);

export const routes: Routes = {
  "/live-music": page(
    "LiveMusic",
    async () => (await import("vornix/features/live-music/web/page/live-music-page")).LiveMusic,
    {
      title: "Live Music",
      ...choosesRestaurant,
      prefetch: async ({ query }) =>
        query.setRestaurant
          ? undefined
          : prefetchRestaurantChoices(endpoints.LIVE_MUSIC_RESTAURANTS),
      props: ({ query }) => ({ restaurantNumber: query.setRestaurant }),
    },
  ),
  "/happy-hour/{state}/{city}-restaurant/{number}": page(
    "HappyHour",
    async () => (await import("vornix/features/happy-hour/web/page/happy-hour-page")).HappyHour,
    {
      title: "Happy Hour",
      props: ({ params }) => ({ restaurantNumber: params.number }),
    },
  ),
  "/happy-hour": happyHour,
  "/menu-listing/happy-hour": happyHour,
};
