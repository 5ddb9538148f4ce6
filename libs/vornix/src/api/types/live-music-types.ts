import type { ListedRestaurant } from "./restaurant-types";

export interface LiveMusicRestaurant extends ListedRestaurant {
  reservationEnabled?: boolean;
  /** The restaurant's musicians. The page shows only the first entry. */
  liveMusics?: { name?: string; title?: string; description?: string; pdfURL?: string }[];
}

export interface LiveMusicResponse {
  restaurants?: LiveMusicRestaurant[];
  /** The page's large picture for wide windows, and the one for narrow windows. */
  liveMusicHeroImgURL?: string;
  appLiveMusicHeroImgURL?: string;
  reserveNowEnabled?: boolean;
  talentSectionEnabled?: boolean;
}
