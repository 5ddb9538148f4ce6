import { useStore } from "vornix/core/use-store";
import { BottomBar } from "./bottom-bar";
import { WineButton } from "./wine-button";

/** The bar with the button that opens the wine locker again. */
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
