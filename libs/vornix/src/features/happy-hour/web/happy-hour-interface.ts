import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { HappyHourSection } from "vornix/foundation/brands/happy-hour-page";
import type { HappyHourModel } from "./happy-hour-model";

/** Members that the group's own pages use. */
export interface HappyHourInterface {
  readonly happyHourModel: HappyHourModel;
  readonly isInitLoading: boolean;
  setIsInitLoading: (isLoading: boolean) => void;
  readonly happyHourPageConfig: readonly HappyHourSection[];
  selectLocation: (restaurant: Pick<RestaurantRecord, "restaurantNumber">) => Promise<void>;
  handleStickyLocationUpdate: () => Promise<void>;
  getHappyHourData: () => Promise<void>;
}
