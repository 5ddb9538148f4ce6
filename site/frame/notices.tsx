import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { AtCheckout } from "vornix/features/delivery/view/refusals/at-checkout";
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
      {(menuList?.menuListModel.showQuickAddMenuCustomizationModal ||
        menuList?.cartModel.showEditMenuCustomizationModal) && <QuickAdd />}
      {menuList?.orderSettingsModel.showTimeSidebar && <TimeSidebar />}
      {menuList?.orderSettingsModel.showOrderSettingsConfirmationModal && <Confirmation />}
      {user.loginModal.showLoginModal && <SignIn />}
    </>
  );
});
