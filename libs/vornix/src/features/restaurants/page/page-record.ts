import { useStore } from "vornix/core/use-store";
import { RestaurantDetailModel } from "../details/restaurant-detail-model";

const nothing = new RestaurantDetailModel();

/** What the open page shows. An observer follows it. */
export function usePageModel(): RestaurantDetailModel {
  return useStore().restaurant?.restaurantDetailModel ?? nothing;
}
