import { observable, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { isSameRestaurant, moveSession } from "vornix/features/restaurants/web/move-session";
import { inBackground } from "vornix/foundation/guards/in-background";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { PlatformType } from "vornix/foundation/platform-type";
import { t } from "vornix/foundation/texts";
import { share } from "vornix/widgets/layout/share";
import type { LiveMusicInterface } from "./live-music-interface";
import { LiveMusicModel } from "./live-music-model";

declare module "vornix/core/page-stores" {
  interface PageStores {
    liveMusic: LiveMusic;
  }
}

export class LiveMusic extends Base implements Store, LiveMusicInterface {
  readonly liveMusicModel = new LiveMusicModel();
  @observable accessor isInitLoading = false;

  constructor(readonly rootStore: Root) {
    super();
  }

  setIsInitLoading(isLoading: boolean) {
    this.isInitLoading = isLoading;
  }

  setupReactions() {}

  /** Doesn't wait for the restaurants to load. */
  async init() {
    inBackground(this.begin());
  }

  /** Selects the restaurant of the guest's order if it is in the list of those with live music. */
  begin = oneAtATime(async () => {
    const { liveMusicModel: model, rootStore } = this;
    this.isInitLoading = true;
    if (!model.isListKnown) await this.getLiveMusicRestaurants();
    const { restaurantDetails } = rootStore.user.sessionDetails ?? {};
    const own = model.findRestaurant(restaurantDetails?.restaurantNumber);
    if (own) inBackground(this.selectLocation(own));
    this.isInitLoading = false;
  }, "join");

  async refresh() {}
  async reset() {}

  /** Loads the restaurants. If that fails, the current list stays. */
  getLiveMusicRestaurants = oneAtATime(async () => {
    const { liveMusicModel: model } = this;
    model.isLocationsListLoading = true;
    const [failure, response] = await handle(ApiServices.LiveMusic.getLiveMusicRestuarants());
    runInAction(() => {
      model.isLocationsListLoading = false;
      if (failure || !response) {
        Logger.log(["*** Error in fetching Live Music Restaurants", failure]);
        return;
      }
      model.liveMusicHeroImgURL = response.liveMusicHeroImgURL;
      model.appLiveMusicHeroImgURL = response.appLiveMusicHeroImgURL;
      model.restaurantsList = response.restaurants ?? [];
      model.isListKnown = true;
      model.reserveNowEnabled = response.reserveNowEnabled;
      model.talentSectionEnabled = response.talentSectionEnabled;
    });
  }, "join");

  /** Selects a restaurant, even if the guest's order can't be moved there. */
  selectLocation = async (chosen: RestaurantRecord) => {
    const { liveMusicModel: model, rootStore } = this;
    model.isChangeLocationModalOpen = false;
    // Records of the general search have no data on live music.
    const restaurant = model.findRestaurant(chosen.restaurantNumber) ?? chosen;
    const { restaurantNumber: number } = restaurant;
    if (!isSameRestaurant(model.selectedRestaurantDetails?.restaurantNumber, number)) {
      model.selectedRestaurantDetails = restaurant;
      const [failure] = await handle(moveSession(rootStore, number));
      if (failure) return;
    }
    model.selectedLocationState = restaurant.contactDetail?.address?.stateName ?? "all";
  };

  // Called by the page's buttons

  sharePage() {
    const { common, platformUtil } = this.rootStore;
    if (platformUtil.PLATFORM_TYPE !== PlatformType.WEB) return;
    const brand = common.appAttributes?.concept?.conceptCodeDesc ?? "";
    void share({
      title: t("label.live_music.share_page_title", `Live Music - ${brand}`),
      url: `${platformUtil.getBaseDomainURL()}/live-music`,
      message: t("label.live_music.share_page_text", ""),
    });
  }

  handleReserveNow() {
    this.rootStore.platformUtil.goToURL(
      t("label.livemusic.actionbuttons.reservationUrl", "/reservations"),
    );
  }

  handleTalentApplyNow() {
    this.rootStore.platformUtil.navigateToRoute(
      t("label.livemusic.actionbuttons.talentUrl", "/talent"),
    );
  }
}
