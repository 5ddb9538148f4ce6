import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { ErrorDialog } from "vornix/widgets/dialogs/error-dialog";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";

const ScheduledOrderForm = lazyComponent(
  async () =>
    (await import("vornix/features/restaurants/order-settings/web/site-scheduled-order-form"))
      .SiteScheduledOrderForm,
);

/** The web pages' dialog for errors that stores report. */
export const SiteErrorDialog = observer(function SiteErrorDialog() {
  const { menuList } = useStore();
  return <ErrorDialog dateTimeForm={menuList && <ScheduledOrderForm />} />;
});
