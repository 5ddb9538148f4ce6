import { AtCheckout } from "vornix/features/delivery/view/refusals/at-checkout";
import { AccountNotices, StoreNotices } from "vornix/features/store-notices";
import { ErrorDialog } from "vornix/widgets/dialogs/error-dialog";
import { SuccessDialog } from "vornix/widgets/dialogs/success-dialog";
import LunchIssueModal from "vornix/widgets/dialogs/unavailable-items-modal";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import { useIsAtRoute } from "../../navigation/use-is-at-route";
import { DropDownAlert } from "./drop-down-alert";
import { GeoFenceAlert } from "./geo-fence-alert";

/** Loads separately, because few errors need this form. */
const ScheduledOrderForm = lazyComponent(async () => {
  const { ScheduledOrderForm } = await import(
    "vornix/features/restaurants/order-settings/view/scheduled-order-form"
  );
  return ScheduledOrderForm;
});

const dateTimeForm = <ScheduledOrderForm />;

/** Dialogs and alerts that can show on any screen. */
export const Notices = () => (
  <>
    <AtCheckout value={useIsAtRoute("CheckoutStack")}>
      <StoreNotices />
    </AtCheckout>
    <AccountNotices />
    <ErrorDialog dateTimeForm={dateTimeForm} />
    <SuccessDialog />
    <LunchIssueModal />
    <GeoFenceAlert />
    <DropDownAlert />
  </>
);
