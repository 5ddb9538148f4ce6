import { observer } from "mobx-react-lite";
import type { WineGift } from "vornix/api/types/wine-locker-types";
import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { LongList } from "vornix/widgets/scrollers/long-list";
import { GiftItem } from "../../gifts/view/gift-item";
import { DialButton } from "../../locker/view/dial-button";
import { LockerBanner } from "../../locker/view/locker-banner";
import type { HistoryRow as Row } from "../../locker/wine-locker-model";
import { Nothing } from "../../parts/nothing";
import { useWineLocker } from "../../use-wine";
import { HistoryRow } from "./history-row";
import { NeedsHistory } from "./needs-history";

/** The history of the guest's locker, in four tabs. */
export const WineLockerHistory = () => (
  <Box bg="mobileAppAuthBg" flex={1}>
    <Summary />
    <TopTabsSection />
    <NeedsHistory>
      <LockerHistoryList />
    </NeedsHistory>
  </Box>
);

const Summary = observer(function Summary() {
  const { menuList } = useStore();
  const { wineLockerDetails: locker } = useWineLocker().wineLockerModel;
  const count = (locker?.confirmedCount ?? 0) + (locker?.pendingCount ?? 0);
  return (
    <LockerBanner
      count={count ? `${count} ${count > 1 ? "Bottles" : "Bottle"}` : ""}
      fileName="wine-locker-history-hero"
      height={148}
      locker={locker}
    >
      <HStack alignItems="center" bg="rgba(0, 0, 0, 0.6)" justifyContent="space-between" px={4}>
        <Text color="background.100" flexShrink={1} fontWeight={700}>
          {menuList?.orderSettingsModel.currentRestaurant?.restaurantName}
        </Text>
        <DialButton />
      </HStack>
    </LockerBanner>
  );
});

const tabs = ["ALL", "CONSUMED", "PURCHASED", "GIFTS"] as const;

const TopTabsSection = observer(function TopTabsSection() {
  const { wineLockerModel: model } = useWineLocker();
  return (
    <HStack bg="black" height="48px" role="tablist">
      {tabs.map((tab) => {
        const isActive = tab === model.lockerHistoryActiveTab;
        return (
          <Pressable
            accessibilityLabel={tab}
            alignItems="center"
            aria-selected={isActive}
            borderColor={isActive ? "selectedMenuCategoryBorder" : "transparent"}
            flex={1}
            justifyContent="center"
            key={tab}
            onPress={() => {
              model.lockerHistoryActiveTab = tab;
            }}
            role="tab"
            variant="categoryActiveBorder"
          >
            <Text
              color={isActive ? "categoriesText" : "inActiveCategoriesText"}
              fontSize={13}
              fontWeight={400}
            >
              {tab}
            </Text>
          </Pressable>
        );
      })}
    </HStack>
  );
});

const LockerHistoryList = observer(function LockerHistoryList() {
  const { wineLockerModel: model } = useWineLocker();
  const { lockerHistoryActiveTab: tab, lockerAllHistory: all } = model;
  if (tab === "GIFTS") {
    return (
      <LongList
        data={model.lockerSentGifts ?? []}
        estimatedItemSize={68}
        key={tab}
        keyExtractor={idOfGift}
        ListEmptyComponent={<Nothing text="No gifts yet" />}
        renderItem={drawGift}
      />
    );
  }
  const rows = { CONSUMED: model.lockerConsumedHistory, PURCHASED: model.lockerPurchasedHistory };
  return (
    <LongList
      data={(tab === "ALL" ? all : rows[tab]) ?? []}
      estimatedItemSize={94}
      key={tab}
      keyExtractor={idOfWine}
      ListEmptyComponent={<Nothing text="No wines yet" />}
      renderItem={drawWine}
    />
  );
});

const idOfGift = ({ giftID }: WineGift) => String(giftID);
const drawGift = ({ item }: { item: WineGift }) => <GiftItem gift={item} variant="THANK_YOU" />;
const idOfWine = ({ venueWineID, lockerWineID }: Row) => String(venueWineID ?? lockerWineID);
const drawWine = ({ item }: { item: Row }) => <HistoryRow wine={item} />;
