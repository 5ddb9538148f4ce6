import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { AtCheckout } from "vornix/features/delivery/view/refusals/at-checkout";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { StoreNotices } from "vornix/features/store-notices";
import { ErrorDialog } from "vornix/widgets/dialogs/error-dialog";
import { SuccessDialog } from "vornix/widgets/dialogs/success-dialog";
import LunchIssueModal from "vornix/widgets/dialogs/unavailable-items-modal";
import { loadDialogLater } from "vornix/widgets/layout/load-dialog-later";
import { loadLater } from "vornix/widgets/layout/load-later";

const QuickAdd = loadDialogLater(
  async () => (await import("vornix/features/menu/web/quick-add")).QuickAdd,
);
const TimeSidebar = loadDialogLater(
  async () => (await import("vornix/features/cart/web/time-sidebar")).TimeSidebar,
);
const Confirmation = loadDialogLater(
  async () =>
    (await import("vornix/features/restaurants/order-settings/web/confirmation")).Confirmation,
);
const ScheduledOrderForm = loadLater(
  async () =>
    (await import("vornix/features/restaurants/order-settings/web/site-scheduled-order-form"))
      .SiteScheduledOrderForm,
);
const SignIn = loadDialogLater(async () => (await import("./sign-in")).SignIn);

/** What the site may have to tell or ask the guest, whatever page they are on. */
export const Notices = observer(function Notices() {
  const { checkout, menuList, user } = useStore();
  return (
    <>
      <AtCheckout value={checkout !== null}>
        <StoreNotices />
      </AtCheckout>
      <ErrorDialog dateTimeForm={<ScheduledOrderForm />} />
      <SuccessDialog />
      <LunchIssueModal />
      {menuList && <MenuNotices menuList={menuList} />}
      {user.loginModal.showLoginModal && (
        <SignIn
          onClose={() => {
            user.loginModal.showLoginModal = false;
          }}
        />
      )}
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
