import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";

/**
 * Loads a placed order for its confirmation. The order stands whether or not that works, so a
 * guest who has just paid hears of no failed order: they may try again, or go home.
 */
export function usePlacedOrder(load: () => Promise<unknown>) {
  const { appMessages, platformUtil } = useStore();
  const [isLoading, setIsLoading] = useState(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page shows one order
  useEffect(() => {
    let isLeft = false;
    async function tryToLoad() {
      const [failure] = await handle(load());
      if (isLeft) return;
      if (!failure) return setIsLoading(false);
      appMessages.showError(
        "Something went wrong",
        "Your order is placed. Only its details can't be shown right now.",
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
