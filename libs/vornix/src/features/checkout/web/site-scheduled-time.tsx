import { observer } from "mobx-react-lite";
import { shownSlot } from "vornix/features/restaurants/order-settings/view/shown-slot";
import { DayAndTime } from "vornix/features/restaurants/order-settings/web/day-and-time";
import { inBackground } from "vornix/foundation/guards/in-background";
import { useCheckout } from "../use-checkout";
import type { ScheduledTimeProps } from "../view/time-sheet/scheduled-time";

/** The site's fields in the sheet for the order's time. */
export const SiteScheduledTime = observer(function SiteScheduledTime(props: ScheduledTimeProps) {
  const { chosenTime, setChosenTime } = props;
  const checkout = useCheckout();
  const { timeModel } = checkout;
  function lookAt(day: Date) {
    setChosenTime(null);
    timeModel.choice.lookAt(day);
    inBackground(checkout.fetchTimes());
  }
  return (
    <DayAndTime
      onDay={lookAt}
      onTime={setChosenTime}
      time={shownSlot(timeModel, chosenTime)?.startTime}
      timeModel={timeModel}
    />
  );
});
