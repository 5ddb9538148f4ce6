import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { OrderSettings } from "./order-settings";

/** The settings as a store opens them: restaurant and time have to be confirmed before an add. */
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
