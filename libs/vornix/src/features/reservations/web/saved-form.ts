import { storageKeys } from "vornix/core/persistence/storage-keys";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { findTimesAgain } from "../look-up";
import type { Reservation } from "../reservation";

const key = storageKeys.RESERVATION_FORM;

/**
 * True if the browser opened the site by a link or an address, not by a reload or the back button.
 */
const isNewVisit = () =>
  performance
    .getEntriesByType("navigation")
    .some((visit) => (visit as PerformanceNavigationTiming).type === "navigate");

/** Opens the form for a new reservation. A reload keeps what the guest has filled in. */
export async function openForm(store: Reservation, wantedRestaurant?: string) {
  const { reservationModel: model, rootStore } = store;
  const { platformUtil } = rootStore;
  if (isNewVisit()) await ignoreFailure(platformUtil.removeFromSessionStorage(key));
  const [, kept] = await handle(platformUtil.getFromSessionStorage(key));
  await ignoreFailure(platformUtil.hydrateUsingSessionStorage(key, model));
  inBackground(store.getAllReservationRestaurants(wantedRestaurant));
  if (!kept || !model.restDetails) return;
  store.restaurants.settle();
  await findTimesAgain(store);
}

/**
 * Stops saving the form and deletes the saved copy, because the model may hold another reservation
 * next.
 */
export async function deleteSavedForm({ reservationModel: model, rootStore }: Reservation) {
  await rootStore.platformUtil.releasePersisted(key, model);
  await rootStore.platformUtil.removeFromSessionStorage(key);
}
