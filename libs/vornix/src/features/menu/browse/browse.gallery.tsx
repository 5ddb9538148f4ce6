import { Box } from "vornix/ui/elements/box";
import { MenuStage } from "../testing/menu-stage";
import { DefaultMenuBanner } from "./header/menu-banners";
import { MenuListingSkeleton } from "./waiting/menu-listing-skeleton";

const order = { orderId: "o1", items: [], decodedItems: [] };

/** The menu's placeholder, for a guest with past orders. */
export const Waiting = () => (
  <MenuStage
    isScreen
    prepare={({ orderHistoryModel }) => {
      orderHistoryModel.orderHistoryForReorder = [order] as never;
    }}
  >
    <MenuListingSkeleton />
  </MenuStage>
);

export const Banners = () => (
  <MenuStage
    isScreen
    prepare={({ orderSettingsModel }) => {
      orderSettingsModel.currentRestaurant = null;
    }}
  >
    <Box space={4}>
      <DefaultMenuBanner />
      <DefaultMenuBanner
        btnTitle="Call Now"
        displayBanner
        labelText="Please call the restaurant to place an order."
      />
      <DefaultMenuBanner
        btnTitle="Order online"
        displayBanner
        labelText="Ordering through the Pennafor app is currently not available with this location."
      />
    </Box>
  </MenuStage>
);
