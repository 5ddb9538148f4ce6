import { action, computed, reaction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { Wine, WineListResponse } from "vornix/api/types/wine-list-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { NewestLoad } from "../newest-load";
import { groupWines, isWinePartOfNinetyPointClub, namePairings } from "./group-wines";
import { dearerWines } from "./related-wines";
import { chipsFor } from "./wine-filters";
import type { WineListInterface } from "./wine-list-interface";
import { WineListModel } from "./wine-list-model";

declare module "vornix/core/page-stores" {
  interface PageStores {
    wineList: WineList;
  }
}

type RestaurantNumber = string | number;

/** The wine list's store. It holds the list of one restaurant at a time. */
export class WineList extends Base implements Store, WineListInterface {
  readonly wineListModel = new WineListModel();
  private readonly loads = new NewestLoad();

  constructor(readonly rootStore: Root) {
    super();
  }

  setupReactions() {
    this.installReactions([
      reaction(
        () => this.wineListModel.activeCategory,
        () => this.wineListModel.processActiveCategoryChange(),
      ),
    ]);
  }

  async init() {}
  async refresh() {}

  reset() {
    return this.wineListModel.reset();
  }

  /**
   * Loads the restaurant's wine list, unless it is loaded already. Rejects if that fails, and keeps
   * the old list.
   */
  async wineListSelectLocation(restaurantNumber: RestaurantNumber) {
    const isHeld = String(restaurantNumber) === String(this.wineListModel.restaurantNumber);
    if (isHeld) this.loads.drop();
    else await this.getWineList(restaurantNumber);
  }

  getWineList(restaurantNumber: RestaurantNumber) {
    return this.loads.run(fetchWines(restaurantNumber), (response) => {
      if (response) this._processWineListResponse(response, restaurantNumber);
    });
  }

  @action _processWineListResponse(
    response: WineListResponse,
    restaurantNumber = this.wineListModel.restaurantNumber,
  ) {
    const model = this.wineListModel;
    const wines = response.wines ?? [];
    model.searchText = undefined;
    model.searchResults = [];
    model.winesList = response;
    model.winePairingCodesAndNames = namePairings(model.winePairingCodesAndNames, wines);
    model.winesObjectForUI = groupWines(wines);
    model.activeCategory = model.categories[0];
    model.restaurantNumber = restaurantNumber;
  }

  isWinePartOfNinetyPointClub = isWinePartOfNinetyPointClub;
  /** Returns true if the wine has pairings. Also stores their names. */
  isWinePairingAvailable(wine: Wine) {
    const model = this.wineListModel;
    model.winePairingCodesAndNames = namePairings(model.winePairingCodesAndNames, [wine]);
    return model.wineContainsWinePairings(wine);
  }

  /** Returns at most two similar wines that cost more. */
  getRelatedWineCategory(
    wineID?: string,
    varietal?: string,
    vintage?: string,
    region?: string,
    subregion?: string,
    price?: number,
  ) {
    const wines = this.wineListModel.winesList?.wines ?? [];
    return dearerWines(wines, { wineID, varietal, vintage, region, subregion, price });
  }

  /** The chosen filter options, one entry each. */
  @computed get filterControlsHeaderList() {
    const { currentFilters } = this.wineListModel;
    return currentFilters ? chipsFor(currentFilters) : [];
  }
}

/** Fetches a wine list. An error without a message is replaced by a general one. */
async function fetchWines(restaurantNumber: RestaurantNumber) {
  const [failure, response] = await handle(ApiServices.WineList.getWinelist(restaurantNumber));
  if (!failure) return response;
  const hasWords = ApiServices.Common.checkAndGetErrorDescription(failure) || failure.message;
  throw hasWords ? failure : Errors.GET_WINELIST_FAILED;
}
