import type { Wine, WineListResponse } from "vornix/api/types/wine-list-types";
import type { FilterChip } from "./wine-filters";
import type { WineListModel } from "./wine-list-model";

/** Members that the group's own pages use. */
export interface WineListInterface {
  readonly wineListModel: WineListModel;
  wineListSelectLocation: (restaurantNumber: string | number) => Promise<void>;
  getWineList: (restaurantNumber: string | number) => Promise<void>;
  _processWineListResponse: (
    response: WineListResponse,
    restaurantNumber?: string | number,
  ) => void;
  isWinePartOfNinetyPointClub: (wine: Wine) => boolean;
  isWinePairingAvailable: (wine: Wine) => boolean;
  getRelatedWineCategory: (
    wineID?: string,
    varietal?: string,
    vintage?: string,
    region?: string,
    subregion?: string,
    price?: number,
  ) => Wine[];
  readonly filterControlsHeaderList: FilterChip[];
}
