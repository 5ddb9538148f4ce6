import { useOptionalStore } from "vornix/core/use-store";
import { PlatformType } from "vornix/foundation/platform-type";
import { CalendarModal } from "./calendar-modal";
import type { DatePickerProps } from "./date-picker-props";
import { InlineCalendar } from "./inline-calendar";
import { latestBirthday } from "./latest-birthday";
import { OrderCalendar } from "./order-calendar";
import { WebBirthdayCalendar } from "./web-birthday-calendar";

export function DatePickerComponent(props: DatePickerProps) {
  const isWebSite = useOptionalStore()?.platformUtil?.PLATFORM_TYPE === PlatformType.WEB;
  if (props.isDob && isWebSite) return <WebBirthdayCalendar {...props} />;
  if (props.isModal) return <CalendarModal {...props} />;
  if (!props.isDob) return <OrderCalendar {...props} />;
  const lastBirthday = latestBirthday();
  return (
    <InlineCalendar
      fixedWidth={props.fixedWidth}
      initialDate={lastBirthday}
      maxDate={lastBirthday}
      onDayPress={(day) => props.setValue?.(day)}
      selectedDate={props.initialValue}
      showYear={props.showYear}
    />
  );
}
