import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useMemo, useState } from "react";
import { type Locker, Visibility } from "vornix/api/types/wine-locker-types";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Spinner } from "vornix/ui/elements/spinner";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { LongList } from "vornix/widgets/scrollers/long-list";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TryAgain } from "vornix/widgets/small/try-again";
import { WineSearchBar } from "../../list/view/wine-search-bar";
import { findLockers } from "./find-lockers";

/** The public lockers at the current restaurant, with a search. */
export const BrowseLockers = observer(function BrowseLockers() {
  const { lockers, state, load } = usePublicLockers();
  const [text, setText] = useState("");
  const shown = useMemo(() => findLockers(lockers, text), [lockers, text]);
  return (
    <Box bg="lockersBg" flex={1}>
      <WineSearchBar
        onChangeText={setText}
        placeholder="Search by Locker Name, Wine Name"
        showFilter={false}
        value={text}
      />
      {state === "loading" ? (
        <Center flex={1}>
          <Spinner accessibilityLabel="Loading" />
        </Center>
      ) : shown.length ? (
        <LongList
          data={shown}
          estimatedItemSize={68}
          keyboardShouldPersistTaps="handled"
          keyExtractor={idOf}
          ListHeaderComponent={text ? <Found count={shown.length} /> : undefined}
          renderItem={drawLocker}
          showsVerticalScrollIndicator={false}
        />
      ) : state === "failed" && !lockers.length ? (
        <TryAgain
          onTryAgain={load}
          text="Please check your connection and try again."
          title="We can't show the lockers"
        />
      ) : (
        <NoResult />
      )}
    </Box>
  );
});

const noLockers: Locker[] = [];

function usePublicLockers() {
  const { menuList, wineLocker } = useStore();
  const number = menuList?.orderSettingsModel.currentRestaurant?.restaurantNumber;
  const [state, setState] = useState<"loading" | "loaded" | "failed">(
    number ? "loading" : "loaded",
  );
  const load = useCallback(async () => {
    if (!number || !wineLocker) return;
    setState("loading");
    const [failure] = await handle(wineLocker.getLockersByLocation(number));
    setState(failure ? "failed" : "loaded");
  }, [number, wineLocker]);
  useEffect(() => void load(), [load]);
  const lockers = wineLocker?.wineLockerModel.wineLockersByLocation?.lockers ?? noLockers;
  return { lockers, state, load: () => void load() };
}

const idOf = ({ lockerID }: Locker) => String(lockerID);
const drawLocker = ({ item }: { item: Locker }) => <LockerRow locker={item} />;

const Found = ({ count }: { count: number }) => (
  <Text accessibilityLiveRegion="polite" color="role.muted" fontSize={13} pt={3} px={4}>
    {`${count} ${count > 1 ? "results" : "result"} found`}
  </Text>
);

const NoResult = () => (
  <Center flex={1} px={8}>
    <Text color="role.heading" fontSize={18} fontWeight={700} textAlign="center">
      No Results Found
    </Text>
    <Text color="role.body" fontSize={18} mt={2} textAlign="center">
      You can clear the search or type a different locker name
    </Text>
  </Center>
);

function LockerRow({ locker }: { locker: Locker }) {
  const { platformUtil } = useStore();
  const { name, wineCount = 0 } = locker;
  const isPublic = locker.visibility === Visibility.Public;
  return (
    <Pressable
      accessibilityRole={isPublic ? "button" : undefined}
      isDisabled={!isPublic}
      onPress={() => platformUtil.navigateToRoute("LockerDetails", { lockerDetails: locker })}
      px={4}
    >
      <HStack alignItems="center" space={3}>
        <BrandIcon
          alt={isPublic ? "" : "private"}
          height={26}
          iconName={isPublic ? "wine-unlock" : "wine-lock"}
          width={26}
        />
        <HStack
          alignItems="center"
          borderBottomWidth={1}
          borderColor="lockerDivider"
          flex={1}
          py={3}
        >
          <VStack flex={1} space={0.5}>
            <Text color="lockerDetailsHeading" fontSize={16} fontWeight={700}>
              {name}
            </Text>
            <Text color="lockerDetailsSubHeading" fontSize={13}>
              {`${wineCount} ${wineCount > 1 ? "Bottles" : "Bottle"}`}
            </Text>
          </VStack>
          {isPublic && <BrandIcon alt="" height={16} iconName="wine-right-arrow" width={20} />}
        </HStack>
      </HStack>
    </Pressable>
  );
}
