import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Add, type LockerWine } from "vornix/api/types/wine-locker-types";
import { useStore } from "vornix/core/use-store";
import { QuantitySelector } from "vornix/features/menu/item-page/order/quantity-selector";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import type { BottomCTA } from "../../list/view/wine-list-item";
import { refreshLocker } from "../../locker/refresh-locker";
import { WineButton } from "../../parts/wine-button";
import { useWineLocker } from "../../use-wine";
import type { ShownWine } from "./shown-wine";

interface BottomAddWineCTAProps {
  selectedwineDetails: ShownWine;
  bottomCTA: BottomCTA;
}

/**
 * The button to gift or request a wine. Hidden if the guest has no locker at the current
 * restaurant.
 */
export const BottomAddWineCTA = observer(function BottomAddWineCTA(props: BottomAddWineCTAProps) {
  const { wineLocker } = useStore();
  const { bottom } = useInsets();
  useEffect(() => {
    if (!wineLocker || wineLocker.wineLockerModel.wineLockersByOwner) return;
    void ignoreFailure(wineLocker.getCurrentUserCurrentLocationWineLockers());
  }, [wineLocker]);
  if (!wineLocker?.wineLockerModel.hasLockerAtCurrentLocation) return null;
  return (
    <Box bg="mobileAppAuthBg" pb={`${bottom + 12}px`} pt="12px" px={4} shadow={4}>
      {props.bottomCTA === "gift" ? (
        <GiftThisWine wine={props.selectedwineDetails} />
      ) : (
        <AskForWine wine={props.selectedwineDetails} />
      )}
    </Box>
  );
});

const height = "60px";

function GiftThisWine({ wine }: { wine: ShownWine }) {
  const { platformUtil } = useStore();
  const store = useWineLocker();
  function gift() {
    const { wineLockerModel: model } = store;
    const chosen = Object.values(model.selectedWinesForGift);
    const isChosen = chosen.length === 1 && chosen[0]?.genomeWineID === wine.genomeWineID;
    // Other wines are left from a gift that the guest has given up.
    if (!isChosen) model.resetGiftAWine();
    // Another bottle of the same wine may be chosen.
    model.selectedWinesForGift = {};
    store.addWineToGift(wine as LockerWine);
    platformUtil.navigateToRoute("AddRecipient");
  }
  return <WineButton height={height} isOutlined onPress={gift} title="GIFT THIS WINE" />;
}

const AskForWine = observer(({ wine }: { wine: ShownWine }) => {
  const { platformUtil } = useStore();
  const store = useWineLocker();
  const { isBusy, once } = useSubmitLock();
  const [isOpen, setIsOpen] = useState(false);
  const [quantity, setQuantity] = useState(1);

  async function send() {
    const { lockerID, visibility } = store.ownLocker;
    await store.addWineToLocker(
      {
        visibility,
        lockerID,
        inRestaurant: 0,
        count: quantity,
        addStatus: Add.Pending,
        venueWineID: wine.wineID ?? wine.venueWineID,
      },
      wine,
    );
    refreshLocker(store);
    setIsOpen(false);
    platformUtil.navigateToRoute("WineLockerConfirmation", {
      header: "WINE REQUESTED",
      heading: "Request sent successfully",
      message: "We will contact you shortly to complete your purchase.",
    });
  }
  if (!isOpen) {
    return (
      <WineButton height={height} onPress={() => setIsOpen(true)} title="ADD TO MY WINE LOCKER" />
    );
  }
  return (
    <HStack alignItems="center" space={3}>
      <Box flex={1}>
        <QuantitySelector
          onDecrement={() => setQuantity(Math.max(1, quantity - 1))}
          onIncrement={() => setQuantity(quantity + 1)}
          quantity={quantity}
        />
      </Box>
      <WineButton
        flex={1.5}
        height={height}
        isBusy={isBusy}
        onPress={() => once(send)}
        title="SEND REQUEST"
      />
    </HStack>
  );
});
