import ApiServices from "vornix/api/api-services";
import type { Root } from "vornix/core/root";
import type { WantedTime } from "./chosen-time";
import type { OrderTimes } from "./order-times";

/** Moves the order to another time, once its other changes have ended. Rejects if it is refused. */
export const changeTime = (
  { common, user }: Root,
  times: OrderTimes,
  { time, isSoonest }: WantedTime,
  validatesDishes = true,
) =>
  common.orderChanges.next(async (token) => {
    const { orderID } = common;
    const { Times } = ApiServices;
    const response = await Times.setOrderPickupTime(
      time,
      orderID,
      token,
      isSoonest,
      validatesDishes,
    );
    if (!response.actualPickupDateTime) throw new Error("The response has no time");
    user.noteOrderChange();
    times.keepNewTime(response);
  });
