import { observer } from "mobx-react-lite";
import { Status, type WineGift } from "vornix/api/types/wine-locker-types";
import { Box } from "vornix/ui/elements/box";
import { LongList } from "vornix/widgets/scrollers/long-list";
import { NeedsHistory } from "../../history/view/needs-history";
import { Nothing } from "../../parts/nothing";
import { useWineLocker } from "../../use-wine";
import { GiftItem, type GiftVariant } from "./gift-item";

/** The gifts of wine that the guest has received. */
export const WineGiftNotification = observer(() => (
  <GiftList gifts={useWineLocker().wineLockerModel.lockerReceivedGifts} variant="NOTIFICATION" />
));

/** The gifts of wine that the guest has sent and the recipients have accepted. */
export const WineGiftThankYou = observer(() => {
  const { lockerSentGifts } = useWineLocker().wineLockerModel;
  const accepted = lockerSentGifts?.filter(({ status }) => status === Status.Accepted);
  return <GiftList gifts={accepted} variant="THANK_YOU" />;
});

const timeOf = ({ createDate }: WineGift) => (createDate ? Date.parse(createDate) : 0);

const GiftList = ({ gifts = [], variant }: { gifts?: WineGift[]; variant: GiftVariant }) => (
  <Box bg="mobileAppAuthBg" flex={1}>
    <NeedsHistory>
      <LongList
        data={[...gifts].sort((a, b) => timeOf(b) - timeOf(a))}
        estimatedItemSize={68}
        keyExtractor={({ giftID }) => String(giftID)}
        ListEmptyComponent={<Nothing text="No gifts yet" />}
        renderItem={({ item }) => <GiftItem gift={item} variant={variant} />}
      />
    </NeedsHistory>
  </Box>
);
