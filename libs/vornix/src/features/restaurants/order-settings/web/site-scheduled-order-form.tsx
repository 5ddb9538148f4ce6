import { observer } from "mobx-react-lite";
import { offerDay } from "vornix/features/ordering/times/another-day";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { DayAndTime } from "./day-and-time";

/** The site's fields for the order's day and time. Changing them doesn't change the order. */
export const SiteScheduledOrderForm = observer(function SiteScheduledOrderForm() {
  const menuList = useMenuList();
  const { timeModel } = menuList;
  return (
    <DayAndTime
      onDay={(day) => inBackground(offerDay(menuList, day))}
      onTime={(time) => timeModel.onTimeSlotSelection(time)}
      time={timeModel.selectedSlot?.startTime}
      timeModel={timeModel}
    />
  );
});
