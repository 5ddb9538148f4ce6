import ApiServices from "vornix/api/api-services";
import type { Manner } from "vornix/api/services/service";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { inBackground } from "vornix/foundation/guards/in-background";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { readJson } from "vornix/foundation/guards/read-json";
import { handle } from "vornix/foundation/handle";
import type { Restaurant } from "./restaurant";

/** The session storage key of the order's restaurant. */
const storageKey = storageKeys.MY_LOCATION;

const isRestaurant = (value: unknown): value is RestaurantDetails =>
  Boolean((value as RestaurantDetails).contactDetail.address);

/** Sets the restaurant that the guest orders from. */
export class CurrentRestaurant {
  private readonly choices = new LatestRequest();
  /** The request that `expect` has sent. */
  private expected?: { number: string; restaurant: Promise<RestaurantDetails | undefined> };

  constructor(private readonly store: Restaurant) {}

  /** Sets the restaurant. A load that is still running no longer replaces it. */
  choose(restaurant: RestaurantDetails | null) {
    this.choices.start();
    this.store.detail = restaurant;
  }

  /** Requests a restaurant early. `follow` then uses the response. */
  expect(number: string) {
    const asked = handle(ApiServices.Restaurant.getRestaurantDetailsByNumber(number));
    this.expected = { number, restaurant: asked.then(([, restaurant]) => restaurant) };
  }

  private async load(number: string, manner?: Manner) {
    const { expected } = this;
    this.expected = undefined;
    const restaurant = expected?.number === number ? await expected.restaurant : undefined;
    return restaurant ?? ApiServices.Restaurant.getRestaurantDetailsByNumber(number, manner);
  }

  private save(restaurant: RestaurantDetails) {
    const { platformUtil } = this.store.rootStore;
    return platformUtil.saveInSessionStorage(storageKey, JSON.stringify(restaurant));
  }

  /**
   * Replaces the stored restaurant if it has changed, because its hours may be those of a former
   * day. Nothing waits for this, and a failure doesn't matter.
   */
  private async renew(stored: RestaurantDetails) {
    const manner = { failsFast: true, noSpinner: true };
    const [, restaurant] = await handle(this.load(stored.restaurantNumber, manner));
    if (!restaurant || this.store.detail !== stored) return;
    if (JSON.stringify(restaurant) === JSON.stringify(stored)) return;
    this.store.detail = restaurant;
    await this.save(restaurant);
  }

  async follow(sessionNumber: string, currentNumber: string): Promise<boolean> {
    const { platformUtil } = this.store.rootStore;
    const isNewest = this.choices.start();
    try {
      const text = await platformUtil.getFromSessionStorage(storageKey);
      const stored = readJson(text, isRestaurant);
      const isStored = stored?.restaurantNumber === sessionNumber;
      if (isStored && currentNumber === sessionNumber) return true;
      const restaurant = isStored ? stored : await this.load(sessionNumber);
      if (isNewest()) await this.save(restaurant);
      if (isNewest()) this.store.detail = restaurant;
      if (isStored) inBackground(this.renew(stored));
      return true;
    } catch {
      // After a newer choice, this failure doesn't matter.
      return !isNewest();
    }
  }
}
