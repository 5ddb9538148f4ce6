import { observable, observableRef } from "mobx";
import type { HappyHourDetails } from "vornix/api/types/happy-hour-types";
import { actionWrite } from "vornix/core/action-write";

/** What the happy hour page shows, and the restaurant that it is about. */
export class HappyHourModel {
  @actionWrite @observable accessor isHappyHourDetailsLoading = false;
  @actionWrite @observable accessor isChangeLocationModalOpen = false;
  @actionWrite @observable accessor selectedRestaurantNumber: string | number | null = null;
  @actionWrite @observableRef accessor selectedRestaurantHappyHourDetails: HappyHourDetails | null =
    null;
}
