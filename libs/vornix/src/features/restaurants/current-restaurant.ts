import ApiServices from "vornix/api/api-services";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import type { Restaurant } from "./restaurant";

/** The order's restaurant, for as long as the app runs. */
const storageKey = storageKeys.MY_LOCATION;

const isRestaurant = (value: unknown): value is RestaurantDetails =>
  Boolean((value as RestaurantDetails).contactDetail.address);

/** Keeps the restaurant that the guest orders from in step with the order session. */
export class CurrentRestaurant {
  private readonly choices = new LatestRequest();
  /** Nothing comes when it can't be had. */
  private expected?: { number: string; restaurant: Promise<RestaurantDetails | undefined> };

  constructor(private readonly store: Restaurant) {}

  /** Drops what is still on its way. */
  choose(restaurant: RestaurantDetails | null) {
    this.choices.start();
    this.store.detail = restaurant;
  }

  /** Asks for a restaurant while the order still moves there. */
  expect(number: string) {
    const asked = handle(ApiServices.Restaurant.getRestaurantDetailsByNumber(number));
    this.expected = { number, restaurant: asked.then(([, restaurant]) => restaurant) };
  }

  private async load(number: string) {
    const { expected } = this;
    this.expected = undefined;
    const restaurant = expected?.number === number ? await expected.restaurant : undefined;
    return restaurant ?? ApiServices.Restaurant.getRestaurantDetailsByNumber(number);
  }

  /** Takes over the session's restaurant; false when that can't be done. */
  async follow(sessionNumber: string, currentNumber: string): Promise<boolean> {
    const { platformUtil } = this.store.rootStore;
    const isNewest = this.choices.start();
    try {
      const text = await platformUtil.getFromSessionStorage(storageKey);
      const stored = readJson(text, isRestaurant);
      const isStored = stored?.restaurantNumber === sessionNumber;
      if (isStored && currentNumber === sessionNumber) return true;
      const restaurant = isStored ? stored : await this.load(sessionNumber);
      if (isNewest()) {
        await platformUtil.saveInSessionStorage(storageKey, JSON.stringify(restaurant));
      }
      if (isNewest()) this.store.detail = restaurant;
      return true;
    } catch {
      // When another choice has overtaken this one, there is a restaurant all the same.
      return !isNewest();
    }
  }
}
