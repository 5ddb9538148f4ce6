import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { offerDay } from "vornix/features/ordering/times/another-day";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ConfirmButton } from "../view/confirm-button";
import type { ScheduledProps } from "../view/scheduled";
import { shownSlot } from "../view/shown-slot";
import { DayAndTime } from "./day-and-time";

/** The site's form for a scheduled order's day and time. */
export const SiteScheduled = observer(function SiteScheduled(props: ScheduledProps) {
  const { confirmButtonAction, selectedTime, setSelectedTime } = props;
  const { isBusy } = useStore().network;
  const menuList = useMenuList();
  const { timeModel } = menuList;
  function lookAt(day: Date) {
    setSelectedTime(null);
    inBackground(offerDay(menuList, day));
  }
  return (
    <VStack space={3}>
      <DayAndTime
        onDay={lookAt}
        onTime={setSelectedTime}
        time={shownSlot(timeModel, selectedTime)?.startTime}
        timeModel={timeModel}
      />
      <Text color="capacityInfoText" fontSize="xs">
        {t("text.capacity_text_pickup_times")}
      </Text>
      <ConfirmButton
        isBusy={isBusy}
        isDisabled={isBusy || !timeModel.availableSlots.length}
        onPress={confirmButtonAction}
      />
    </VStack>
  );
});
