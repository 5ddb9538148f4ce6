import { useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { useRefreshWhenSeen } from "vornix/widgets/hooks/use-refresh-when-seen";

/**
 * Opens an order by its token, and asks for it again each time the guest comes back to its page. For
 * observers; there is no model until the store stands.
 */
export function useTrackedOrder(token: string) {
  const root = useStore();
  const isOpening = useRef(false);
  // Until then the store may still hold the order that was followed before.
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
