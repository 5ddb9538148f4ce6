import { computed, runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { UIError } from "vornix/api/errors/ui-error";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { Base, type Store } from "vornix/core/base";
import type { Root } from "vornix/core/root";
import { isSameRestaurant, moveSession } from "vornix/features/restaurants/web/move-session";
import { BrandRules } from "vornix/foundation/brand-rules";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { disclaimersAbove } from "./categories";
import type { HappyHourInterface } from "./happy-hour-interface";
import { HappyHourModel } from "./happy-hour-model";

declare module "vornix/core/page-stores" {
  interface PageStores {
    happyHour: HappyHour;
  }
}

export class HappyHour extends Base implements Store, HappyHourInterface {
  readonly happyHourModel = new HappyHourModel();
  /** Keeps `openPage` from requesting the same restaurant's details twice. */
  private asked: string | number | null = null;
  /** The restaurant whose details are in the model. */
  private loaded: string | number | null = null;
  private running = 0;

  constructor(readonly rootStore: Root) {
    super();
  }

  get isInitLoading() {
    return this.happyHourModel.isHappyHourDetailsLoading;
  }
  setIsInitLoading(isLoading: boolean) {
    this.happyHourModel.isHappyHourDetailsLoading = isLoading;
  }

  setupReactions() {}

  /** Doesn't wait for the details, because the page shows that they are loading. */
  async init() {
    const { happyHourModel: model, sessionRestaurant } = this;
    if (!sessionRestaurant) return;
    model.selectedRestaurantNumber = sessionRestaurant;
    inBackground(this.getHappyHourData());
  }

  async refresh() {}
  async reset() {}

  private get sessionRestaurant() {
    return this.rootStore.user.sessionDetails?.restaurantDetails?.restaurantNumber;
  }

  @computed get happyHourPageConfig() {
    const { appAttributes } = this.rootStore.common;
    return new BrandRules(appAttributes?.currentConceptCode).happyHourPageConfig() || [];
  }

  /** The legal disclaimers of the categories above the `DISCLAIMER` section, each text once. */
  @computed get categoriesDisclaimer() {
    const { selectedRestaurantHappyHourDetails: details } = this.happyHourModel;
    return disclaimersAbove(this.happyHourPageConfig, details?.categories);
  }

  /**
   * Selects the restaurant in the page's URL. If the URL has none, opens the picker, unless the
   * session has a restaurant.
   */
  async openPage(restaurantNumber?: string) {
    const { happyHourModel: model } = this;
    if (!restaurantNumber) {
      model.isChangeLocationModalOpen = !this.sessionRestaurant;
      return;
    }
    model.selectedRestaurantNumber = restaurantNumber;
    await this.whileLoading(async () => {
      await ignoreFailure(this.handleStickyLocationUpdate());
      if (!isSameRestaurant(this.asked, restaurantNumber)) await this.getHappyHourData();
    });
  }

  /**
   * Selects another restaurant, and loads its happy hour even if the guest's order can't be moved
   * there.
   */
  selectLocation = async ({ restaurantNumber }: Pick<RestaurantRecord, "restaurantNumber">) => {
    const { happyHourModel: model } = this;
    if (!isSameRestaurant(model.selectedRestaurantNumber, restaurantNumber)) {
      model.selectedRestaurantNumber = restaurantNumber;
      await this.whileLoading(async () => {
        await ignoreFailure(this.handleStickyLocationUpdate());
        await this.getHappyHourData();
      });
    }
    model.isChangeLocationModalOpen = false;
  };

  /**
   * Moves the order to the page's restaurant, and then loads its happy hour. Does nothing if the
   * order is already there. Rejects if the order can't be moved.
   */
  async handleStickyLocationUpdate() {
    const { selectedRestaurantNumber: number } = this.happyHourModel;
    if (number && (await moveSession(this.rootStore, number))) await this.getHappyHourData();
  }

  /**
   * Loads the happy hour of the page's restaurant. If another one is selected meanwhile, the
   * response is ignored.
   */
  async getHappyHourData() {
    const { happyHourModel: model, rootStore } = this;
    const { selectedRestaurantNumber: number } = model;
    if (!number) return;
    this.asked = number;
    await this.whileLoading(async () => {
      const [failure, response] = await handle<HappyHourResponse, UIError>(
        ApiServices.HappyHour.getHappyHourDetails(number),
      );
      if (!isSameRestaurant(model.selectedRestaurantNumber, number)) return;
      model.isChangeLocationModalOpen = false;
      if (failure) {
        this.asked = null;
        this.showFailure(failure);
        return;
      }
      const { happyHourDetails: details = null } = response;
      const { stateName } = details?.locationDetail?.contactDetail?.address ?? {};
      if (!isSameRestaurant(this.loaded, number)) model.forgetDisclaimers();
      this.loaded = number;
      model.selectedRestaurantHappyHourDetails = details;
      const { orderSettingsModel: settings } = rootStore.menuList ?? {};
      settings?.setSelectedLocationStateForPreferredFlow(stateName || "all");
    });
  }

  private showFailure(failure: UIError) {
    const { appMessages, platformUtil } = this.rootStore;
    Logger.log(["*** Error in fetching Happy Hour Restaurants", failure]);
    const { title, message } = failure.errors?.[0] ?? {};
    appMessages.showError(
      title || "Unexpected Error",
      message || "Something went wrong. Please try again.",
      null,
      {
        undismissible: true,
        okBtnText: "OK",
        okBtnOnClick: () => platformUtil.redirectToURL("/menu"),
      },
    );
  }

  /** Sets the loading flag until all running work has finished. */
  private async whileLoading(work: () => Promise<void>) {
    const count = (change: number) =>
      runInAction(() => {
        this.running += change;
        this.happyHourModel.isHappyHourDetailsLoading = this.running > 0;
      });
    count(1);
    try {
      await work();
    } finally {
      count(-1);
    }
  }
}

type HappyHourResponse = Awaited<ReturnType<typeof ApiServices.HappyHour.getHappyHourDetails>>;
