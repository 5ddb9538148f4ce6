import ApiServices from "vornix/api/api-services";
import { LatestRequest } from "vornix/foundation/guards/latest-request";

/** Loads the URL of a restaurant's PDF menu into a model. Outdated responses are ignored. */
export class PDFMenuLink {
  private readonly requests = new LatestRequest();

  constructor(private readonly model: { pdfMenuUrl: string | null | undefined }) {}

  async find(restaurantNumber: string | number) {
    const isNewest = this.requests.start();
    const url = await ApiServices.Restaurant.getRestaurantPDFMenuURL(String(restaurantNumber));
    if (isNewest()) this.model.pdfMenuUrl = url;
  }

  forget() {
    this.requests.start();
    this.model.pdfMenuUrl = "";
  }
}
