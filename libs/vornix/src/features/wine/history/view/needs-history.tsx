import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { TryAgain } from "vornix/widgets/small/try-again";
import { useWineLocker } from "../../use-wine";

/** Shows its children if the locker's history has loaded, and otherwise a retry button. */
export const NeedsHistory = observer(function NeedsHistory({ children }: { children: ReactNode }) {
  const store = useWineLocker();
  if (store.wineLockerModel.lockerAllHistory) return children;
  return (
    <TryAgain
      onTryAgain={() => void store.getWineLockerHistory()}
      text="Please check your connection and try again."
      title="We can't show this now"
    />
  );
});
