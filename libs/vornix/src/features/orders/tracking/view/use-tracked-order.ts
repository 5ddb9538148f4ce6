import { useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";

/**
 * Loads an order by its token, and refreshes it each time the guest returns to the page. Call this
 * hook from an observer. `model` is undefined until the order starts to load.
 */
export function useTrackedOrder(token: string) {
  const root = useStore();
  const isOpening = useRef(false);
  // False while the store may still hold the previous order.
  const [isOpen, setIsOpen] = useState(false);

  async function open() {
    await root.initComponent("OrderStatus");
    const loading = root.orderStatus?.loadCheck(token);
    setIsOpen(true);
    await loading;
  }
  const load = (isQuiet: boolean) => {
    const store = root.orderStatus;
    if (store) inBackground(store.loadCheck(store.orderStatusModel.tokenID, true, isQuiet));
  };
  useRefreshWhenSeen(() => {
    if (isOpen) load(true);
    else if (!isOpening.current) inBackground(open());
    isOpening.current = true;
  });
  return {
    model: isOpen ? root.orderStatus?.orderStatusModel : undefined,
    refresh: () => load(false),
    refreshByItself: () => load(true),
  };
}
