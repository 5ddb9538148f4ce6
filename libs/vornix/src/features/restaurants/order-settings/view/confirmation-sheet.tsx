import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { OrderSettings } from "./order-settings";

/** The sheet in which the guest confirms the restaurant and the time before a dish is added. */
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
