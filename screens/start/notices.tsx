import { StoreNotices } from "vornix/features/store-notices";
import { ErrorDialog } from "vornix/widgets/dialogs/error-dialog";
import { SuccessDialog } from "vornix/widgets/dialogs/success-dialog";
import LunchIssueModal from "vornix/widgets/dialogs/unavailable-items-modal";
import { DropDownAlert } from "./drop-down-alert";
import { GeoFenceAlert } from "./geo-fence-alert";

/** What the app may have to tell the guest, whatever screen they are on. */
export const Notices = () => (
  <>
    <StoreNotices />
    <ErrorDialog />
    <SuccessDialog />
    <LunchIssueModal />
    <GeoFenceAlert />
    <DropDownAlert />
  </>
);
