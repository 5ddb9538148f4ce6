import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { TryAgain } from "vornix/widgets/small/try-again";
import { MyLockerContent } from "./my-locker-content";
import { NoLockerFound } from "./no-locker-found";
import { WineLockerLandingSkeleton } from "./wine-locker-landing-skeleton";
import { WineLockerLogin } from "./wine-locker-login";

/** The page of the guest's locker. Guests have to sign in first. */
export const WineLockerLanding = observer(function WineLockerLanding() {
  const { user, wineLocker } = useStore();
  if (!user.isLoggedIn) return <WineLockerLogin />;
  return wineLocker ? <MyLocker /> : <WineLockerLandingSkeleton />;
});

const MyLocker = observer(function MyLocker() {
  const { state, load } = useOwnLocker();
  const { wineLockerLoading, hasLockerAtCurrentLocation } =
    useStore().wineLocker?.wineLockerModel ?? {};
  if (wineLockerLoading || state === "new") return <WineLockerLandingSkeleton />;
  if (hasLockerAtCurrentLocation) return <MyLockerContent />;
  if (state !== "failed") return <NoLockerFound />;
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <TryAgain
        onTryAgain={load}
        text="Your wines are safe. Please try again."
        title="We can't open your locker"
      />
    </Box>
  );
});

/** Loads the guest's locker if it is missing, also after a change of guest or restaurant. */
function useOwnLocker() {
  const { menuList, user, wineLocker } = useStore();
  const restaurant = menuList?.orderSettingsModel.currentRestaurant;
  const guest = user.userProfile?.userId;
  const [state, setState] = useState<"new" | "asked" | "failed">("new");
  const load = useCallback(async () => {
    setState("asked");
    if (!wineLocker || wineLocker.wineLockerModel.wineLockersByOwner) return;
    const [failure] = await handle(wineLocker.getCurrentUserCurrentLocationWineLockers());
    if (failure) setState("failed");
  }, [wineLocker]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again for another guest or restaurant
  useEffect(() => void load(), [load, restaurant, guest]);
  return { state, load: () => void load() };
}
