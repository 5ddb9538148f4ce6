import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { OrderSettingsBody } from "./order-settings-body";
import { OrderSettingsHeader } from "./order-settings-header";
import { useOwnTime } from "./use-own-time";

export interface OrderSettingsProps {
  isOpen: boolean;
  onClose: () => void;
  /** False if an action, such as adding a dish, waits for the guest's confirmation. */
  fromHeader?: boolean;
}

/** The sheet that shows and changes the order's type and time. */
export const OrderSettings = observer(function OrderSettings(props: OrderSettingsProps) {
  const { isOpen, onClose, fromHeader = false } = props;
  const { height } = useWindowDimensions();
  const [selectedTime, setSelectedTime] = useState<string | null>("");
  const [isLeaving, setIsLeaving] = useState(false);
  if (!isOpen && isLeaving) setIsLeaving(false);
  const returnToOwnTime = useOwnTime(isOpen);

  /** Hides the sheet at once, but calls `onClose` only after `returnToOwnTime`. */
  async function leave() {
    setSelectedTime(null);
    setIsLeaving(true);
    await returnToOwnTime();
    onClose();
  }
  return (
    <Actionsheet isOpen={isOpen && !isLeaving} onClose={leave}>
      <ActionsheetContent
        accessibilityLabel="Order settings"
        bg="orderSettingsActionSheetBackgroundColor"
        hasHandle={false}
        maxHeight={`${height * 0.9}px`}
        p={0}
        variant="topRounded"
      >
        <OrderSettingsHeader onClose={leave} />
        <OrderSettingsBody
          fromHeader={fromHeader}
          onClose={onClose}
          selectedTime={selectedTime}
          setSelectedTime={setSelectedTime}
          onLeave={leave}
        />
      </ActionsheetContent>
    </Actionsheet>
  );
});
