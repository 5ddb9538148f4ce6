import { useStore } from "vornix/core/use-store";
import { BottomBar } from "./bottom-bar";
import { WineButton } from "./wine-button";

/** At the foot of what ends a way through the wine locker. */
export function BackToLocker() {
  const { platformUtil } = useStore();
  return (
    <BottomBar>
      <WineButton
        flex={1}
        onPress={() => platformUtil.navigateToRoute("WineLockerLanding")}
        title="BACK TO WINE LOCKER"
      />
    </BottomBar>
  );
}
