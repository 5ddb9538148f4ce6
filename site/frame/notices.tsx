import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { SiteErrorDialog } from "vornix/features/web/site-error-dialog";
import { SiteNotices } from "vornix/features/web/site-notices";
import { SuccessDialog } from "vornix/widgets/dialogs/success-dialog";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";

const SignIn = lazyDialog(async () => (await import("./sign-in")).SignIn);

/** What the site may have to tell or ask the guest, whatever page they are on. */
export const Notices = observer(function Notices() {
  const { user } = useStore();
  return (
    <>
      <SiteNotices />
      <SiteErrorDialog />
      <SuccessDialog />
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
