import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { lazyComponent } from "vornix/widgets/layout/lazy-component";
import { OrderSettingsSkeleton } from "./order-settings-skeleton";

const Mobile = lazyComponent(async () => (await import("./order-settings-mobile")).default, {
  Skeleton: OrderSettingsSkeleton,
});
const Desktop = lazyComponent(async () => (await import("./order-settings-desktop")).default);

/** The order's restaurant, type and time. */
export const OrderSettingsBar = observer(function OrderSettingsBar() {
  const isNarrow = useIsNarrow();
  const { user } = useStore();
  const { showDateAndTime } = useMenuList();
  const { orderTypeValue } = user.sessionDetails?.orderContext ?? {};
  if (isNarrow && orderTypeValue === ORDER_TYPES.TOGO_DELIVERY) return null;
  const Bar = isNarrow ? Mobile : Desktop;
  return <Bar showDateTime={showDateAndTime} />;
});
