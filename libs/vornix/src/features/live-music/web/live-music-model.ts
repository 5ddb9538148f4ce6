import { computed, observable, observableRef } from "mobx";
import type { LiveMusicRestaurant } from "vornix/api/types/live-music-types";
import { actionWrite } from "vornix/core/action-write";
import type { StateGroup } from "vornix/features/restaurants/order-settings/state-groups";
import { isSameRestaurant } from "vornix/features/restaurants/web/move-session";
import { byText } from "vornix/foundation/lists";
import type { LiveMusicModelInterface } from "./live-music-model-interface";

const stateOf = ({ contactDetail }: LiveMusicRestaurant) => contactDetail?.address?.stateName;

/** What the page about live music shows, and what the guest has chosen there. */
export class LiveMusicModel implements LiveMusicModelInterface {
  /** For wide and for narrow windows. */
  @observable accessor liveMusicHeroImgURL: string | undefined;
  @observable accessor appLiveMusicHeroImgURL: string | undefined;
  @observable accessor talentSectionEnabled: boolean | undefined = false;

  // The restaurants with live music

  @observableRef accessor restaurantsList: LiveMusicRestaurant[] = [];
  /** The services have answered, though perhaps with no restaurant. */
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

  // The one that the page is about

  @observableRef accessor selectedRestaurantDetails: LiveMusicRestaurant | undefined;
  @observable accessor isChangeLocationModalOpen = false;
  @observable accessor _reserveNowEnabled: boolean | undefined = false;

  /** Only where the restaurant takes reservations, too. */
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
