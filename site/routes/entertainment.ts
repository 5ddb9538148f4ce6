import { page, type Routes } from "./route";

const happyHour = page(
  "HappyHour",
  async () => (await import("vornix/features/happy-hour/web/page/happy-hour-page")).HappyHour,
  {
    title: "Happy Hour",
    props: ({ params, query }) => ({ restaurantNumber: params.number ?? query.setRestaurant }),
  },
);

export const routes: Routes = {
  "/live-music": page(
    "LiveMusic",
    async () => (await import("vornix/features/live-music/web/page/live-music-page")).LiveMusic,
    {
      title: "Live Music",
      props: ({ query }) => ({ restaurantNumber: query.setRestaurant }),
    },
  ),
  "/happy-hour/{state}/{city}-restaurant/{number}": happyHour,
  "/happy-hour": happyHour,
  "/menu-listing/happy-hour": happyHour,
};
