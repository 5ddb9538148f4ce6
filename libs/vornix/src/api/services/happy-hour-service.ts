import type { HappyHourDetails } from "../types/happy-hour-types";
import { Service } from "./service";

export class HappyHourService extends Service {
  getHappyHourDetails(restaurantNum: string | number) {
    return this.call<{ happyHourDetails?: HappyHourDetails }>("GET GET_HAPPY_HOUR", {
      query: { restaurantNum },
    });
  }
}
