import type { ContactDetail } from "./restaurant-types";

interface LiveMusicRestaurant {
  restaurantNumber: number;
  restaurantName: string;
  reservationEnabled?: boolean;
  contactDetail?: ContactDetail;
  liveMusics?: { name?: string; title?: string; description?: string; pdfURL?: string }[];
}

export interface LiveMusicAnswer {
  restaurants?: LiveMusicRestaurant[];
  /** For wide and for narrow windows. */
  liveMusicHeroImgURL?: string;
  appLiveMusicHeroImgURL?: string;
  reserveNowEnabled?: boolean;
  talentSectionEnabled?: boolean;
}
