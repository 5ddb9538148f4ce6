import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { OrderSettingsBody } from "vornix/features/restaurants/order-settings/view/order-settings-body";
import { OrderSettingsHeader } from "vornix/features/restaurants/order-settings/view/order-settings-header";
import { useOwnTime } from "vornix/features/restaurants/order-settings/view/use-own-time";
import { CateringSettings } from "vornix/features/restaurants/order-settings/web/catering-settings";
import { SiteOrderTypeChoice } from "vornix/features/restaurants/order-settings/web/site-order-type-choice";
import { SiteScheduled } from "vornix/features/restaurants/order-settings/web/site-scheduled";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { SidePanel } from "vornix/widgets/sheets/side-panel";

/** The site's panel for changing an order's type and time. */
export const TimeSidebar = observer(function TimeSidebar() {
  const { orderSettingsModel } = useMenuList();
  const isOpen = orderSettingsModel.showTimeSidebar;
  const [selectedTime, setSelectedTime] = useState<string | null>("");
  const returnToOwnTime = useOwnTime(isOpen);
  const close = () => {
    orderSettingsModel.showTimeSidebar = false;
  };
  const leave = () => {
    close();
    setSelectedTime(null);
    inBackground(returnToOwnTime());
  };
  return (
    <SidePanel isOpen={isOpen} label="Pickup Details" onClose={leave}>
      <OrderSettingsHeader choice={<SiteOrderTypeChoice />} onClose={leave} />
      {orderSettingsModel.currentOrderType === ORDER_TYPES.CATERING_DELIVERY ? (
        <CateringSettings />
      ) : (
        <OrderSettingsBody
          selectedTime={selectedTime}
          setSelectedTime={setSelectedTime}
          TimeForm={SiteScheduled}
          fromHeader
          onClose={close}
          onLeave={leave}
        />
      )}
    </SidePanel>
  );
});
