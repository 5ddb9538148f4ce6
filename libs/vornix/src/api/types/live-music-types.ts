import type { ListedRestaurant } from "./restaurant-types";

export interface LiveMusicRestaurant extends ListedRestaurant {
  reservationEnabled?: boolean;
  /** The page shows the first. */
  liveMusics?: { name?: string; title?: string; description?: string; pdfURL?: string }[];
}

export interface LiveMusicResponse {
  restaurants?: LiveMusicRestaurant[];
  /** For wide and for narrow windows. */
  liveMusicHeroImgURL?: string;
  appLiveMusicHeroImgURL?: string;
  reserveNowEnabled?: boolean;
  talentSectionEnabled?: boolean;
}
