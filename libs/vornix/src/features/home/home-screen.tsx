import { observer } from "mobx-react-lite";
import { type ComponentType, useState } from "react";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { isValidAndBeforeMidnight } from "vornix/foundation/dates";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { useIsIdle } from "vornix/widgets/hooks/use-is-idle";
import { lazyDialog } from "vornix/widgets/layout/lazy-dialog";
import { ActionsSection } from "./actions/actions-section";
import { OrderOnlineCta } from "./actions/order-online-cta";
import { CurbsideHomeBanner } from "./banners/curbside-home-banner";
import { TrackOrder } from "./banners/track-order";
import { WaitlistSection } from "./banners/waitlist-section";
import { announcedEvents, EventCarousel } from "./events/event-carousel";
import { type FilmProps, Hero } from "./hero/hero";
import { HomeHeader } from "./hero/home-header";
import { RecentOrders } from "./recent/recent-orders";

interface HomeScreenProps {
  /** The window's height without the tab bar. */
  height: number;
  /** Plays the brand's film. */
  Film: ComponentType<FilmProps>;
}

const Notices = lazyDialog(async () => (await import("./home-notices")).HomeNotices);

/** The height in pixels for the top of the events, which guests should notice without scrolling. */
const peek = 30;

export const HomeScreen = observer(function HomeScreen({ Film, height }: HomeScreenProps) {
  const root = useStore();
  const isIdle = useIsIdle();
  const [isFilmShown, setIsFilmShown] = useState(false);
  const isClear = isFilmShown && root.common.appAttributes?.currentConceptCode === "A38";
  const hasEvents = announcedEvents(root).length > 0;
  return (
    <Box bg="homeScreenBackgroundColor" flex={1}>
      <ScrollView
        alwaysBounceVertical={false}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
      >
        <Box minHeight={`${height - (hasEvents ? peek : 0)}px`} pb={hasEvents ? 4 : 5}>
          <Hero Film={Film} isFilmShown={isFilmShown} onFilmShown={() => setIsFilmShown(true)} />
          <Box alignItems="center" pt={4}>
            <CurrentBlock />
          </Box>
          <ShownOrders />
        </Box>
        {hasEvents && <EventCarousel />}
      </ScrollView>
      <HomeHeader isClear={isClear} />
      <StatusBarBackground isClear={isClear} />
      {isIdle && <Notices />}
    </Box>
  );
});

const StatusBarBackground = ({ isClear }: { isClear: boolean }) => (
  <Box
    bg={isClear ? undefined : "linearGradientHeaderDark"}
    height={`${useInsets().top}px`}
    left={0}
    pointerEvents="none"
    position="absolute"
    right={0}
    top={0}
  />
);

const isWaiting = ({ joinWaitlist }: Root) => Boolean(joinWaitlist?.joinWaitlistModel.waitListId);
const awaitsOrder = ({ curbside }: Root) => Boolean(curbside?.curbsideModel.showCurbsideBanner);

function isBeingDelivered({ menuList }: Root) {
  const { orderType, submittedDate, extDeliveryTrackingUrl } =
    menuList?.orderHistoryModel.recentOrder ?? {};
  const isToday = Boolean(submittedDate && isValidAndBeforeMidnight(submittedDate));
  return orderType === ORDER_TYPES.TOGO_DELIVERY && isToday && Boolean(extDeliveryTrackingUrl);
}

const CurrentBlock = observer(function CurrentBlock() {
  const root = useStore();
  if (isWaiting(root)) {
    return (
      <Box alignItems="center" space={4} width="100%">
        <OrderOnlineCta isPrimary />
        <WaitlistSection />
      </Box>
    );
  }
  if (isBeingDelivered(root)) return <TrackOrder />;
  if (awaitsOrder(root)) return <CurbsideHomeBanner />;
  return <ActionsSection />;
});

const ShownOrders = observer(function ShownOrders() {
  const root = useStore();
  return root.menuList && !isWaiting(root) && !awaitsOrder(root) ? <RecentOrders /> : null;
});
