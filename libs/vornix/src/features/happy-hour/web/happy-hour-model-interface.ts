import type { HappyHourDetails } from "vornix/api/types/happy-hour-types";

/** Members that the group's own pages use. */
export interface HappyHourModelInterface {
  isHappyHourDetailsLoading: boolean;
  isChangeLocationModalOpen: boolean;
  selectedLocationState: string;
  selectedRestaurantNumber: string | number | null;
  selectedRestaurantHappyHourDetails: HappyHourDetails | null;
  get categoriesDisclaimer(): ReadonlySet<string>;
  set categoriesDisclaimer(text: string);
}
