import { computed, observable, observableRef } from "mobx";
import type { LiveMusicRestaurant } from "vornix/api/types/live-music-types";
import { actionWrite } from "vornix/core/action-write";
import type { StateGroup } from "vornix/features/restaurants/order-settings/state-groups";
import { isSameRestaurant } from "vornix/features/restaurants/web/move-session";
import { byText } from "vornix/foundation/lists";
import type { LiveMusicModelInterface } from "./live-music-model-interface";

const stateOf = ({ contactDetail }: LiveMusicRestaurant) => contactDetail?.address?.stateName;

export class LiveMusicModel implements LiveMusicModelInterface {
  /** The banner's picture for wide windows. `appLiveMusicHeroImgURL` is for narrow windows. */
  @observable accessor liveMusicHeroImgURL: string | undefined;
  @observable accessor appLiveMusicHeroImgURL: string | undefined;
  @observable accessor talentSectionEnabled: boolean | undefined = false;

  @observableRef accessor restaurantsList: LiveMusicRestaurant[] = [];
  /** True once the list has loaded, even if it is empty. */
  @observable accessor isListKnown = false;
  @observable accessor isLocationsListLoading = false;
  /** "all" or the name of a state. */
  @observable accessor selectedLocationState = "all";

  @computed get allLiveMusicStates(): string[] {
    const names = this.restaurantsList.map(stateOf).filter((name) => name !== undefined);
    return [...new Set(names.filter(Boolean))].sort(byText((name) => name));
  }

  @computed get sortedLiveMusicLocations(): StateGroup[] {
    const { allLiveMusicStates, selectedLocationState: selected } = this;
    const states = selected === "all" ? allLiveMusicStates : [selected];
    return states.map((state) => ({
      state,
      restaurants: this.restaurantsList
        .filter((restaurant) => stateOf(restaurant)?.toLowerCase() === state.toLowerCase())
        .sort(byText(({ restaurantName }) => restaurantName ?? "")),
    }));
  }

  findRestaurant(number: string | number | null | undefined) {
    return this.restaurantsList.find(({ restaurantNumber }) =>
      isSameRestaurant(restaurantNumber, number),
    );
  }

  @observableRef accessor selectedRestaurantDetails: LiveMusicRestaurant | undefined;
  @observable accessor isChangeLocationModalOpen = false;
  @observable accessor _reserveNowEnabled: boolean | undefined = false;

  /** True if the page offers reservations, and the selected restaurant takes them. */
  get reserveNowEnabled(): boolean {
    return Boolean(this._reserveNowEnabled && this.reservationEnabledAtLocation);
  }
  @actionWrite set reserveNowEnabled(isEnabled: boolean | undefined) {
    this._reserveNowEnabled = isEnabled;
  }

  get reservationEnabledAtLocation(): boolean {
    return Boolean(this.selectedRestaurantDetails?.reservationEnabled);
  }
}
