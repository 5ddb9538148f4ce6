import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";

/** Renders a screen once the wine locker's store has loaded. */
export const withWineLocker = <Props extends object>(Screen: ComponentType<Props>) =>
  observer(function WithWineLocker(props: Props) {
    return useStore().wineLocker ? <Screen {...props} /> : <Box bg="mobileAppAuthBg" flex={1} />;
  });
