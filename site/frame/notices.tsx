import { observer } from "mobx-react-lite";
import { lazy, Suspense } from "react";
import { useStore } from "vornix/core/use-store";
import { StoreNotices } from "vornix/features/store-notices";
import { ErrorDialog } from "vornix/widgets/dialogs/error-dialog";
import { SuccessDialog } from "vornix/widgets/dialogs/success-dialog";
import LunchIssueModal from "vornix/widgets/dialogs/unavailable-items-modal";

const QuickAdd = lazy(async () => ({
  default: (await import("vornix/features/menu/web/quick-add")).QuickAdd,
}));
const TimeSidebar = lazy(async () => ({
  default: (await import("vornix/features/cart/web/time-sidebar")).TimeSidebar,
}));
const Confirmation = lazy(async () => ({
  default: (await import("vornix/features/restaurants/order-settings/web/confirmation"))
    .Confirmation,
}));
const SignIn = lazy(async () => ({ default: (await import("./sign-in")).SignIn }));

/** What the site may have to tell or ask the guest, whatever page they are on. */
export const Notices = observer(function Notices() {
  const { menuList, user } = useStore();
  return (
    <>
      <StoreNotices />
      <ErrorDialog />
      <SuccessDialog />
      <LunchIssueModal />
      {(menuList?.menuListModel.showQuickAddMenuCustomizationModal ||
        menuList?.cartModel.showEditMenuCustomizationModal) && (
        <Suspense>
          <QuickAdd />
        </Suspense>
      )}
      {menuList?.orderSettingsModel.showTimeSidebar && (
        <Suspense>
          <TimeSidebar />
        </Suspense>
      )}
      {menuList?.orderSettingsModel.showOrderSettingsConfirmationModal && (
        <Suspense>
          <Confirmation />
        </Suspense>
      )}
      {user.loginModal.showLoginModal && (
        <Suspense fallback={null}>
          <SignIn />
        </Suspense>
      )}
    </>
  );
});
