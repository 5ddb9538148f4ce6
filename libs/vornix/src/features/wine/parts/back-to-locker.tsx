import { useStore } from "vornix/core/use-store";
import { BottomBar } from "./bottom-bar";
import { WineButton } from "./wine-button";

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
