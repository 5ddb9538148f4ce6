import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import type { ClockTime } from "vornix/foundation/time-kinds";
import type { OrderTimes } from "./order-times";

interface TimesRequest {
  restaurantNumber: string | number | undefined;
  day: ClockTime;
  orderType: number;
  orderId?: string | null;
  isRealTime?: boolean;
  /** Keeps the response even if newer times have loaded, because the caller needs its own. */
  isAwaited?: boolean;
  /** Drops the response if this returns true by then. */
  isOutdated?: () => boolean;
}

/**
 * Loads the times that a restaurant offers on a day into the model. `times` is undefined after a
 * failure, or if newer times have loaded.
 */
export async function loadTimes({ user }: Root, model: OrderTimes, request: TimesRequest) {
  const { restaurantNumber, day, orderType, orderId, isRealTime, isAwaited, isOutdated } = request;
  const load = model.loads.start();
  const ask = async () => {
    const token = await user.getTokenSilentIfLoggedIn();
    const { Times } = ApiServices;
    return Times.getPickupTimes(token, restaurantNumber, day, orderType, isRealTime, orderId);
  };
  const [failure, times] = await handle(ask());
  const isNewest = load.isNewest();
  if (failure) {
    if (isNewest) model.offer.keepFailure(restaurantNumber);
    return { failure, isNewest };
  }
  if (isOutdated?.() || (!load.mayStore() && !isAwaited)) return { isNewest };
  model.keepTimes(times, day, orderType, restaurantNumber);
  return { times, isNewest };
}
