import type { HappyHourDetails } from "vornix/api/types/happy-hour-types";

/** The group's own pages call these members. */
export interface HappyHourModelInterface {
  isHappyHourDetailsLoading: boolean;
  isChangeLocationModalOpen: boolean;
  selectedLocationState: string;
  selectedRestaurantNumber: string | number | null;
  selectedRestaurantHappyHourDetails: HappyHourDetails | null;
  get categoriesDisclaimer(): ReadonlySet<string>;
  set categoriesDisclaimer(text: string);
}
