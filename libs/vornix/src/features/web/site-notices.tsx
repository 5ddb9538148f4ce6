import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { AtCheckout } from "vornix/features/delivery/view/refusals/at-checkout";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { StoreNotices } from "vornix/features/store-notices";
import LunchIssueModal from "vornix/widgets/dialogs/unavailable-items-modal";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";

const QuickAdd = lazyDialog(
  async () => (await import("vornix/features/menu/web/quick-add")).QuickAdd,
);
const TimeSidebar = lazyDialog(
  async () => (await import("vornix/features/cart/web/time-sidebar")).TimeSidebar,
);
const Confirmation = lazyDialog(
  async () =>
    (await import("vornix/features/restaurants/order-settings/web/confirmation")).Confirmation,
);

/**
 * The dialogs that stores open by a flag on any web page. Don't add a dialog that the group's own
 * pages render themselves, or it opens twice.
 */
export const SiteNotices = observer(function SiteNotices() {
  const { checkout, menuList } = useStore();
  return (
    <>
      <AtCheckout value={checkout !== null}>
        <StoreNotices />
      </AtCheckout>
      <LunchIssueModal />
      {menuList && <MenuNotices menuList={menuList} />}
    </>
  );
});

const MenuNotices = observer(function MenuNotices({ menuList }: { menuList: MenuList }) {
  const { cartModel, menuListModel, orderSettingsModel: settings } = menuList;
  function leaveDish() {
    menuListModel.toggleShowQuickAddMenuCustomizationModal(false);
    cartModel.toggleEditMenuCustomizationModal(false);
  }
  return (
    <>
      {(menuListModel.showQuickAddMenuCustomizationModal ||
        cartModel.showEditMenuCustomizationModal) && <QuickAdd onClose={leaveDish} />}
      {settings.showTimeSidebar && (
        <TimeSidebar
          onClose={() => {
            settings.showTimeSidebar = false;
          }}
        />
      )}
      {settings.showOrderSettingsConfirmationModal && (
        <Confirmation
          onClose={() => {
            settings.showOrderSettingsConfirmationModal = false;
          }}
        />
      )}
    </>
  );
});
