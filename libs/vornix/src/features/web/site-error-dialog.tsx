import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { ErrorDialog } from "vornix/widgets/dialogs/error-dialog";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";

/** Few errors ask for another time, so this doesn't load with the dialog. */
const ScheduledOrderForm = lazyComponent(
  async () =>
    (await import("../restaurants/order-settings/web/site-scheduled-order-form"))
      .SiteScheduledOrderForm,
);

/** Shows each failure that a store reports to a guest of web pages. */
export const SiteErrorDialog = observer(function SiteErrorDialog() {
  const { menuList } = useStore();
  return <ErrorDialog dateTimeForm={menuList && <ScheduledOrderForm />} />;
});
