import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { SiteErrorDialog } from "vornix/features/web/site-error-dialog";
import { SiteNotices } from "vornix/features/web/site-notices";
import { SuccessDialog } from "vornix/widgets/dialogs/success-dialog";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";

const SignIn = lazyDialog(async () => (await import("./sign-in")).SignIn);

/** The dialogs that can open on any page. */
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
