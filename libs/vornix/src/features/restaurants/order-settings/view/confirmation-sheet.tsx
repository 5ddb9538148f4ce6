import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { OrderSettings } from "./order-settings";

/** The sheet that a store opens before a dish is added, to confirm the restaurant and the time. */
export const ConfirmationSheet = observer(function ConfirmationSheet() {
  const { orderSettingsModel } = useMenuList();
  return (
    <OrderSettings
      isOpen={orderSettingsModel.showOrderSettingsConfirmationModal}
      onClose={() => {
        orderSettingsModel.showOrderSettingsConfirmationModal = false;
      }}
    />
  );
});
