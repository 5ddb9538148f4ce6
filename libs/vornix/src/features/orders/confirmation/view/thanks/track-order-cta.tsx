import { trackingPath } from "vornix/features/orders/tracking/tracking-page";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useIsPlatformMobile } from "vornix/widgets/hooks/use-is-platform-mobile";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

interface TrackOrderCTAProps {
  /** The token by which the order is tracked. */
  posCheckReference?: string;
  /** In the app. */
  handleTrackOrder: () => void;
}

export const TrackOrderCTA = ({ posCheckReference, handleTrackOrder }: TrackOrderCTAProps) => (
  <TrackComp dataLinkInfo="Track Your Order">
    <Pressable
      accessibilityRole={useIsPlatformMobile() ? "button" : "link"}
      variant="trackOrderCTA"
      {...useSiteLink(trackingPath(posCheckReference), { inApp: handleTrackOrder })}
    >
      <Text variant="trackOrderCTA">Track your Order</Text>
    </Pressable>
  </TrackComp>
);
