import type { LiveMusicRestaurant } from "vornix/api/types/live-music-types";
import type { StateGroup } from "vornix/features/restaurants/order-settings/state-groups";

/** Members that the group's own pages use. */
export interface LiveMusicModelInterface {
  liveMusicHeroImgURL: string | undefined;
  appLiveMusicHeroImgURL: string | undefined;
  talentSectionEnabled: boolean | undefined;

  restaurantsList: LiveMusicRestaurant[];
  isLocationsListLoading: boolean;
  selectedLocationState: string;
  readonly allLiveMusicStates: string[];
  readonly sortedLiveMusicLocations: StateGroup[];

  selectedRestaurantDetails: LiveMusicRestaurant | undefined;
  isChangeLocationModalOpen: boolean;
  reserveNowEnabled: boolean;
  readonly reservationEnabledAtLocation: boolean;
}
