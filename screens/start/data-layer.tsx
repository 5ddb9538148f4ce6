import { reaction } from "mobx";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";

/**
 * Copies the analytics model's record to the global `digitalData`. The app sends it with every
 * event, and third-party scripts read it on the site.
 */
export function DataLayer() {
  const { analyticsModel } = useStore().user;
  useEffect(
    () =>
      reaction(
        () => JSON.stringify(analyticsModel.dataLayerJSON ?? {}),
        (record) => Object.assign(globalThis, { digitalData: JSON.parse(record) }),
        { fireImmediately: true },
      ),
    [analyticsModel],
  );
  return null;
}
