import { observer } from "mobx-react-lite";
import { lazy, Suspense } from "react";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/menu/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { useIsMobile } from "vornix/widgets/hooks/use-is-mobile";
import { OrderSettingsSkeleton } from "./order-settings-skeleton";

const Mobile = lazy(() => import("./order-settings-mobile"));
const Desktop = lazy(() => import("./order-settings-desktop"));

/** Where, how and when the order is handed over. In narrow windows, a delivery has a line of its own. */
export const OrderSettingsBar = observer(function OrderSettingsBar() {
  const { isMobile, user } = useStore();
  const { showDateAndTime } = useMenuList();
  const isNarrow = useIsMobile();
  const { orderTypeValue } = user.sessionDetails?.orderContext ?? {};
  if (isMobile && orderTypeValue === ORDER_TYPES.TOGO_DELIVERY) return null;
  return isNarrow ? (
    <Suspense fallback={<OrderSettingsSkeleton />}>
      <Mobile showDateTime={showDateAndTime} />
    </Suspense>
  ) : (
    <Suspense fallback={null}>
      <Desktop showDateTime={showDateAndTime} />
    </Suspense>
  );
});
