import { inTitleCase } from "vornix/foundation/in-title-case";
import { prefetchDish } from "../start/prefetch";
import { type Place, page, type Routes } from "./route";

/** The whole menu, scrolled to the category in the address. */
const menu = page(
  "Menu",
  async () => (await import("vornix/features/menu/web/listing/menu-listing-page")).MenuListingPage,
  {
    title: ({ params }) => inTitleCase(params.sub ?? params.category ?? "menu"),
    loadShell: async () => (await import("vornix/features/menu/web/menu-shell")).MenuShell,
    props: ({ params, query }: Place) => ({
      anchorSlug: [params.category, params.sub].filter(Boolean).join("/"),
      queryParmas: queryText(query),
    }),
    async begin(root, { query }) {
      if (query.opnSldr === "true") {
        const { showRefusalReason } = await import("vornix/features/cart/times/refused-order");
        await showRefusalReason(root.platformUtil, root.appMessages);
      }
      if (query.orderType !== "dinein") return;
      const { orderAhead } = await import("vornix/features/orders/web/order-ahead");
      await orderAhead(root, query);
    },
  },
);

function queryText(query: Place["query"]) {
  const text = new URLSearchParams(query as Record<string, string>).toString();
  return text && `?${text}`;
}

export const routes: Routes = {
  // `opnSldr` opens the cart.
  "/cart": { to: () => "/menu?opnSldr=true" },
  "/menu": menu,
  "/menu/{category}": menu,
  "/menu/{category}/{sub}": menu,
  "/menu/{place...}/prod{number}": page(
    "Menu",
    async () => (await import("vornix/features/menu/web/dish-page")).DishPage,
    {
      title: ({ params }) => inTitleCase(params.place.replace(/.*\//, "")),
      prefetch: ({ params }) => prefetchDish(`prod${params.number}`),
      loadShell: async () => (await import("vornix/features/menu/web/dish-shell")).DishShell,
      props: ({ params }) => ({ menuId: `prod${params.number}` }),
    },
  ),
  "/recommendations": page(
    "Menu",
    async () => (await import("vornix/features/menu/web/picks-page")).PicksPage,
    {
      title: "Guest Picks",
      loadShell: async () => (await import("vornix/features/menu/web/pages-shell")).PicksShell,
    },
  ),
  "/reorder": page(
    "Menu",
    async () => (await import("vornix/features/menu/web/reorder-page")).ReorderPage,
    {
      title: "Order Again",
      loadShell: async () => (await import("vornix/features/menu/web/pages-shell")).ReorderShell,
      begin({ menuList }, { query }) {
        // Opens the order that the guest selected on the account page.
        if (menuList && query.order) menuList.orderHistoryModel.selectedOrderId = query.order;
      },
    },
  ),
};
