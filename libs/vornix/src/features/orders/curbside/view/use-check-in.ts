import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import type { CurbsideCheckinSource } from "vornix/foundation/curbside";
import { inBackground } from "vornix/foundation/guards/in-background";
import type { Curbside } from "../curbside";

/** Returns the curbside store, which the page must have created before. */
export function useCurbside(): Curbside {
  const { curbside } = useStore();
  if (!curbside) throw new Error("This widget needs the curbside's store");
  return curbside;
}

/** Loads an order for its check-in. `token` defaults to that of the order in the curbside store. */
export function useCheckIn(token?: string, source?: CurbsideCheckinSource) {
  const root = useStore();
  const [isLoading, setIsLoading] = useState(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another order remounts the page
  useEffect(() => {
    let isLeft = false;
    async function open() {
      await root.initComponent("Curbside");
      const { curbside } = root;
      if (!curbside || isLeft) return;
      curbside.curbsideModel.checkInSource = source;
      await curbside.openPage(token ?? curbside.curbsideModel.tokenId);
      if (isLeft) return;
      setIsLoading(false);
      await curbside.dispatchCurbsideInitialAnalyticsOnMount();
    }
    inBackground(open());
    return () => {
      isLeft = true;
      if (root.curbside) inBackground(root.curbside.closePage());
    };
  }, []);

  const { pushNotificationPermissionGranted: isPushed } = root.user;
  useEffect(() => {
    if (isPushed) root.curbside?.dispatchPushNotificationEnabledEvent();
  }, [root, isPushed]);
  return { isLoading };
}
