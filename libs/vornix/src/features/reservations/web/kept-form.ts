import { storageKeys } from "vornix/core/persistence/storage-keys";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { findTimesAgain } from "../look-up";
import type { Reservation } from "../reservation";

const key = storageKeys.RESERVATION_FORM;

/** Not by a reload or the browser's back, nor because a phone had dropped the page from its memory. */
const isNewVisit = () =>
  performance
    .getEntriesByType("navigation")
    .some((visit) => (visit as PerformanceNavigationTiming).type === "navigate");

/**
 * Opens the form for a new reservation, at the wanted restaurant or the order's. As browsers do for
 * plain forms, a reload leaves it as the guest has filled it in, and a new visit begins anew.
 */
export async function openForm(store: Reservation, wantedRestaurant?: string) {
  const { reservationModel: model, rootStore } = store;
  const { platformUtil } = rootStore;
  if (isNewVisit()) await handle(platformUtil.removeFromSessionStorage(key));
  const [, kept] = await handle(platformUtil.getFromSessionStorage(key));
  await handle(platformUtil.hydrateUsingSessionStorage(key, model));
  inBackground(store.getAllReservationRestaurants(wantedRestaurant));
  if (!kept || !model.restDetails) return;
  store.restaurants.settle();
  await findTimesAgain(store);
}

/** The model goes on to show other reservations. */
export async function leaveForm({ reservationModel: model, rootStore }: Reservation) {
  await rootStore.platformUtil.releasePersisted(key, model);
  await rootStore.platformUtil.removeFromSessionStorage(key);
}
