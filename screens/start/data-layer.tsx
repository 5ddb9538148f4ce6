import { reaction } from "mobx";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";

/** Replaces the global `digitalData` with the analytics model's record, also at each change. */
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
