import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import type { LiveMusicModel } from "./live-music-model";

/** Members that the group's own pages use. */
export interface LiveMusicInterface {
  readonly liveMusicModel: LiveMusicModel;
  isInitLoading: boolean;
  setIsInitLoading: (isLoading: boolean) => void;
  getLiveMusicRestaurants: () => Promise<void>;
  selectLocation: (chosen: RestaurantRecord) => Promise<void>;

  // Called by the page's buttons
  sharePage: () => void;
  handleReserveNow: () => void;
  handleTalentApplyNow: () => void;
}
