import { observer } from "mobx-react-lite";
import { inBackground } from "vornix/foundation/guards/in-background";
import { VStack } from "vornix/ui/elements/stack";
import { useFormInteractionAnalytics } from "vornix/widgets/hooks/use-form-interaction-analytics";
import { KVContainer } from "vornix/widgets/kv/kv-container";
import type { EventField } from "../../model/request-rules";
import { usePrivateDining } from "../../use-private-dining";
import { DineinDateCalendar } from "./dinein-date-calendar";
import { DineinTimeSelector } from "./dinein-time-selector";
import { EventPurposeSelector } from "./event-purpose-selector";
import { LocationDetails } from "./location-details";
import { NoOfGuests } from "./no-of-guests";
import { SpecialRequests } from "./special-requests";

/** The first step: the details of the event. */
export const EventDetailsForm = observer(function EventDetailsForm() {
  const { eventDay, privateDiningModel: model } = usePrivateDining();
  const start = useFormInteractionAnalytics({
    formType: `Private Dining | ${model.requestFormActiveTab}`,
  });
  const field = (name: EventField) => ({
    errorMessage: model.isEventDetailsFormChanged[name] ? model.getFormError(name) : "",
    markDirty() {
      start();
      model.markEventDetailsDirty(name, true);
    },
  });
  return (
    <VStack space={5}>
      <LocationDetails />
      <KVContainer.FormGrid>
        <DineinDateCalendar
          {...field("selectedDineInDate")}
          onChange={(day) => inBackground(eventDay.choose(day))}
        />
        <DineinTimeSelector
          {...field("selectedDineInTime")}
          onTimeSlotSelect={(slot) => model.setSelectedDineInTime(slot)}
          selectedTime={model.selectedDineInTime}
        />
        {model.isGroupDiningSupported ? (
          <NoOfGuests
            {...field("selectedPartySize")}
            name="selectedPartySize"
            onNoOfGuestsChange={(count) => model.setSelectedPartySize(count)}
          />
        ) : (
          <NoOfGuests
            {...field("noOfGuests")}
            name="noOfGuests"
            onNoOfGuestsChange={(count) => model.setNoOfGuests(count)}
          />
        )}
        <EventPurposeSelector {...field("selectedPurpose")} />
      </KVContainer.FormGrid>
      <SpecialRequests onToggle={start} />
    </VStack>
  );
});
