import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { loadWinesHere } from "../../load-wines-here";
import { RowArrow } from "../../parts/row-arrow";
import { useWineLocker } from "../../use-wine";

/** The actions for the guest's locker. */
export function WineLockerCTAs() {
  const store = useStore();
  const locker = useWineLocker();
  const { isBusy, once } = useSubmitLock();
  const [pressed, setPressed] = useState("");
  const open = (route: string) => () => store.platformUtil.navigateToRoute(route);
  const withHistory = (route: string) => async () => {
    await locker.getWineLockerHistory();
    store.platformUtil.navigateToRoute(route);
  };
  async function addWine() {
    if (!(await loadWinesHere(store))) return;
    store.platformUtil.navigateToRoute("/WineListLocation", [
      { name: "showBottomCTA", value: "add" },
      { name: "fromWineLocker", value: true },
    ]);
  }
  const actions: [title: string, run: () => unknown][] = [
    ["Add A Wine", addWine],
    ["Send A Wine Gift", open("GiftWine")],
    ["Wine Gift Notification", withHistory("WineGiftNotification")],
    ["Wine Gift Thank You", withHistory("WineGiftThankYou")],
    ["View Keyholders", open("Keyholders")],
    ["Wine Locker History", withHistory("LockerHistory")],
  ];
  return (
    <Box bg="background.100" px={4}>
      {actions.map(([title, run], index) => (
        <WineLockerCTA
          hasDivider={index > 0}
          isBusy={isBusy && pressed === title}
          key={title}
          onPress={() => {
            if (!isBusy) setPressed(title);
            once(run);
          }}
          title={title}
        />
      ))}
    </Box>
  );
}

interface WineLockerCTAProps {
  title: string;
  hasDivider: boolean;
  isBusy: boolean;
  onPress: () => void;
}

const WineLockerCTA = ({ title, hasDivider, isBusy, onPress }: WineLockerCTAProps) => (
  <Pressable
    accessibilityRole="button"
    borderColor="lockerDivider"
    borderTopWidth={hasDivider ? 1 : 0}
    onPress={onPress}
  >
    <HStack alignItems="center" height="52px" justifyContent="space-between">
      <Text color="role.heading" fontSize={16}>
        {title}
      </Text>
      {isBusy ? <Spinner color="primary.100" size="sm" /> : <RowArrow />}
    </HStack>
  </Pressable>
);
