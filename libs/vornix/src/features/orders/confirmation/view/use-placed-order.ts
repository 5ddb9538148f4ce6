import { useEffect, useState } from "react";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { sentOrdersOf } from "vornix/features/checkout/submission/sent-orders";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

const readPlacedOrder = async ({ platformUtil }: Root) =>
  (await handle(platformUtil.getFromSessionStorage(storageKeys.PLACED_ORDER)))[1];

/** Loads a placed order for its confirmation. If that fails, a dialog offers to try again. */
export function usePlacedOrder(orderId: string | undefined, load: () => Promise<unknown>) {
  const root = useStore();
  const { appMessages, network, platformUtil } = root;
  const isApp = useIsPhoneApp();
  const [isLoading, setIsLoading] = useState(true);
  const isSeen = useIsFocusedHook() && !isLoading;

  useEffect(() => (orderId ? sentOrdersOf(root).confirm(orderId) : undefined), [root, orderId]);

  useEffect(() => {
    if (isSeen && orderId) inBackground(sentOrdersOf(root).forget(orderId));
  }, [root, isSeen, orderId]);

  useEffect(() => (isSeen ? network.beginReading() : undefined), [isSeen, network]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page shows one order
  useEffect(() => {
    let isLeft = false;
    async function tryToLoad() {
      const [failure] = await handle(load());
      // On the site, the page's address may name any order.
      const isPlaced = isApp || (await readPlacedOrder(root)) === orderId;
      if (isLeft) return;
      if (!failure) return setIsLoading(false);
      appMessages.showError(
        isPlaced ? "Your order is placed" : "Something went wrong",
        isPlaced
          ? "We just can't show it right now. There is no need to order again."
          : "We can't show this order. If you have placed it, it still stands.",
        null,
        {
          undismissible: true,
          okBtnText: "Try again",
          okBtnOnClick: () => void tryToLoad(),
          cancelBtnText: "Back to home",
          cancelBtnOnClick: () => platformUtil.navigateToRoute("/home"),
          showCancelCTAAsLink: true,
        },
      );
    }
    void tryToLoad();
    return () => {
      isLeft = true;
    };
  }, []);
  return { isLoading };
}
