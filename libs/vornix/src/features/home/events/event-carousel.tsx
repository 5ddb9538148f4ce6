import { observer } from "mobx-react-lite";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { openReservations } from "vornix/features/restaurants/search/choose-restaurant";
import { inTitleCase } from "vornix/foundation/in-title-case";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { PlatformImage } from "vornix/widgets/media/platform-image";
import { PageSwiper } from "vornix/widgets/scrollers/page-swiper";

interface AnnouncedEvent {
  eventImage?: string;
  /**
   * A press opens the reservations if this contains `/reservations`, or else this URL if it begins
   * with `https://`.
   */
  eventName?: string;
}

const isWhole = (event: AnnouncedEvent): event is Required<AnnouncedEvent> =>
  Boolean(event.eventImage && event.eventName);

export const announcedEvents = ({ common }: Root): Required<AnnouncedEvent>[] =>
  Object.values(common.appAttributes?.mobileApp?.events ?? {}).filter(isWhole);

/**
 * Returns an event's label for screen readers. If the event's name is a URL or a path, the label is
 * its last part.
 */
function labelOf(eventName: string) {
  const page = /^(?:https?:\/)?(?:\/+([^/?#]+))+/.exec(eventName)?.[1];
  return page ? inTitleCase(page) : eventName;
}

export function handleEventCarouselPress(root: Root, eventName: string) {
  const { common, platformUtil } = root;
  const brand = common.appAttributes?.concept?.conceptCode?.toLowerCase();
  platformUtil.dispatchEvent("AnalyticsEvent", "generalClick", {
    LinkName: `${brand}|home|${eventName}`,
  });
  if (eventName.includes("/reservations")) openReservations(root);
  else if (eventName.startsWith("https://")) void platformUtil.openLink(eventName);
}

export const EventCarousel = observer(function EventCarousel() {
  const root = useStore();
  return (
    <Box bg="homeScreenBackgroundColor" height="200px">
      <PageSwiper
        activeDotColor="homescreenCarouselActiveDotColor"
        inactiveDotColor="homescreenCarouselInactiveDotColor"
      >
        {announcedEvents(root).map(({ eventImage, eventName }) => (
          <Pressable
            key={eventName}
            accessibilityLabel={labelOf(eventName)}
            alignSelf="center"
            height="160px"
            onPress={() => handleEventCarouselPress(root, eventName)}
            overflow="hidden"
            radiusValue={8}
            role="button"
            variant="borderRadiusValue"
            width="90%"
          >
            <PlatformImage
              alt={labelOf(eventName)}
              imageUri={eventImage}
              resizeMode="cover"
              style={{ height: "100%", width: "100%" }}
            />
          </Pressable>
        ))}
      </PageSwiper>
    </Box>
  );
});
