import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useWineLocker } from "../../use-wine";
import { DialButton } from "./dial-button";
import { LockerBanner } from "./locker-banner";
import { PrivatePublicLockerPopup, VisibilityChangeRequested } from "./locker-notices";
import { WineLockerStatusChangeConfirmation } from "./wine-locker-status-change-confirmation";

/** The locker's name, number of bottles, restaurant and visibility. */
export const LockerSummary = observer(function LockerSummary() {
  const { menuList } = useStore();
  const { wineLockerDetails: locker } = useWineLocker().wineLockerModel;
  const { confirmedCount = 0, pendingCount = 0 } = locker ?? {};
  const count = [
    confirmedCount > 0 && `${confirmedCount} Bottles`,
    pendingCount > 0 && `( + ${pendingCount} Pending )`,
  ];
  return (
    <>
      <LockerBanner
        count={count.filter(Boolean).join(" ")}
        fileName="my-wine-lockers-hero"
        height={180}
        locker={locker}
      />
      <Box bg="themeTextColor" px={4}>
        <HStack alignItems="center" justifyContent="space-between" py={1}>
          <Text color="background.100" flexShrink={1} fontSize={16} fontWeight={700}>
            {menuList?.orderSettingsModel.currentRestaurant?.restaurantName}
          </Text>
          <DialButton />
        </HStack>
        <Box bg="background.100" height="1px" opacity={0.25} />
        <VisibilityLine visibility={locker?.visibility} />
      </Box>
    </>
  );
});

function VisibilityLine({ visibility }: { visibility?: string }) {
  const store = useWineLocker();
  const { once } = useSubmitLock();
  const [isExplained, setIsExplained] = useState(false);
  const [isChanging, setIsChanging] = useState(false);
  const [isRequested, setIsRequested] = useState(false);
  async function request() {
    setIsChanging(false);
    if (await store.changeLockerVisibility()) setIsRequested(true);
  }
  return (
    <HStack alignItems="center" justifyContent="space-between">
      <Pressable
        accessibilityHint="explains private and public lockers"
        accessibilityRole="button"
        height="48px"
        justifyContent="center"
        onPress={() => setIsExplained(true)}
      >
        <HStack alignItems="center" space={2}>
          <Text color="background.100" fontSize={15}>
            {visibility}
          </Text>
          <BrandIcon
            alt="what this means"
            fill="background.100"
            height={18}
            iconName="info-brand-color"
            width={18}
          />
        </HStack>
      </Pressable>
      <Pressable
        accessibilityLabel="Change visibility"
        accessibilityRole="button"
        alignItems="flex-end"
        height="48px"
        justifyContent="center"
        minWidth="64px"
        onPress={() => setIsChanging(true)}
      >
        <Text color="background.100" fontSize={15} fontWeight={700}>
          Change
        </Text>
      </Pressable>
      <PrivatePublicLockerPopup
        setShowPrivateLockerPopup={setIsExplained}
        showPrivateLockerPopup={isExplained}
      />
      <WineLockerStatusChangeConfirmation
        currentVisibility={visibility}
        isOpen={isChanging}
        onClose={() => setIsChanging(false)}
        onPress={() => once(request)}
      />
      <VisibilityChangeRequested
        changeRequested={isRequested}
        currentVisibility={visibility}
        setChangeRequested={setIsRequested}
      />
    </HStack>
  );
}
