import { observer } from "mobx-react-lite";
import { type ComponentType, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { AsapScheduledToggle } from "vornix/features/restaurants/order-settings/view/asap-scheduled-toggle";
import { ConfirmButton } from "vornix/features/restaurants/order-settings/view/confirm-button";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { CapacityErrorFooter } from "./capacity-error-footer";
import { ScheduledTime, type ScheduledTimeProps } from "./scheduled-time";
import { closeWithoutSaving, isSheetAsap, takeTime } from "./time-sheet";

interface TimeSheetProps {
  /** The fields for a day and a time. The site passes its own. */
  Fields?: ComponentType<ScheduledTimeProps>;
}

/**
 * The sheet for changing the order's time. If that time is fully booked, the sheet can also place
 * the order for a free one.
 */
export const PickupTimeActionSheet = observer(function PickupTimeActionSheet({
  Fields = ScheduledTime,
}: TimeSheetProps) {
  const checkout = useCheckout();
  const { timeModel } = checkout;
  const { isCapacityError, isDeliveryOrder, isTimeModalShown } = timeModel;
  const close = () => closeWithoutSaving(checkout);
  // A link can unmount the page while the sheet is open.
  useEffect(
    () => () => void (timeModel.isTimeModalShown && closeWithoutSaving(checkout)),
    [checkout, timeModel],
  );
  const title = isCapacityError
    ? "Pickup Time is Not Available"
    : `${isDeliveryOrder ? "Delivery" : "Pickup"} Date and Time`;
  return (
    <ActionSheetWrapper
      contentProps={{ p: 0 }}
      isOpen={isTimeModalShown}
      onClose={close}
      renderContent={<TimeForm Fields={Fields} />}
      title={
        <ActionSheetViewHeader
          onClose={isCapacityError ? () => checkout.cancelCapacityError() : close}
          textVariant="sheetTitle"
          titleText={title}
        />
      }
    />
  );
});

/** Mounted each time the sheet opens, so its state is reset. */
const TimeForm = observer(function TimeForm({ Fields }: Required<TimeSheetProps>) {
  const checkout = useCheckout();
  const { isBusy } = useStore().network;
  const { timeModel } = checkout;
  const [chosenTime, setChosenTime] = useState<string | null>(null);

  /** The response closes the sheet, because the services can reject the time. */
  function save() {
    takeTime(checkout, chosenTime);
    inBackground(checkout.setNewPickupTime());
  }
  return (
    <ScrollView alwaysBounceVertical={false} flexShrink={1} keyboardShouldPersistTaps="handled">
      <VStack px={4} py={4} space={4}>
        {timeModel.isCapacityError ? (
          <Text color="role.text" fontSize={14} lineHeight={20}>
            {
              "We're sorry, but the date or time you selected is no longer available.\nPlease select a different time for your order."
            }
          </Text>
        ) : (
          <AsapScheduledToggle timeModel={timeModel} />
        )}
        {isSheetAsap(checkout) ? (
          <VStack alignItems="center" py={2} space={3}>
            <BrandIcon height={72} iconName="delivery-asap-bag" width={72} />
            <Text color="role.text" fontSize={16} fontWeight={500} textAlign="center">
              {timeModel.asapTextForModalOption}
            </Text>
          </VStack>
        ) : (
          <Fields chosenTime={chosenTime} setChosenTime={setChosenTime} />
        )}
        {timeModel.isCapacityError ? (
          <CapacityErrorFooter takeTime={() => takeTime(checkout, chosenTime)} />
        ) : (
          <ConfirmButton
            isBusy={isBusy}
            isDisabled={isBusy || !timeModel.availableSlots.length}
            label="Save"
            onPress={save}
          />
        )}
        {timeModel.needMoreCookTime && (
          <Text color="role.error" fontSize={12} lineHeight={16}>
            Sorry, the time you've selected has been updated based on the item(s) in your cart.
          </Text>
        )}
      </VStack>
    </ScrollView>
  );
});
