import { useStore } from "vornix/core/use-store";
import { RestaurantDetailModel } from "../details/restaurant-detail-model";

const nothing = new RestaurantDetailModel();

/** Returns the model of the open restaurant page. The caller must be an observer. */
export function usePageModel(): RestaurantDetailModel {
  return useStore().restaurant?.restaurantDetailModel ?? nothing;
}
