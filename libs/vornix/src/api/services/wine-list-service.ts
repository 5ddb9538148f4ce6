import type { WineListResponse } from "../types/wine-list-types";
import { anyBody, Service, unchanged } from "./service";

export class WineListService extends Service {
  getWinelist(locationID: string | number) {
    return this.call("GET GET_WINE_LIST", {
      locale: true,
      query: { locationID, conceptCode: this.client.config.getConceptCode() },
      headers: { customTimeout: "20000" },
      read: anyBody<WineListResponse | null>,
      failure: unchanged,
    });
  }
}
