import { trackingPath } from "vornix/features/orders/tracking/tracking-page";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useSiteLink } from "vornix/widgets/tracking/use-site-link";

interface TrackOrderCTAProps {
  /** The token for tracking the order. */
  posCheckReference?: string;
  /** Called in the app. The site uses a link. */
  handleTrackOrder: () => void;
}

export const TrackOrderCTA = ({ posCheckReference, handleTrackOrder }: TrackOrderCTAProps) => (
  <TrackComp dataLinkInfo="Track Your Order">
    <Pressable
      accessibilityRole={useIsPhoneApp() ? "button" : "link"}
      variant="trackOrderCTA"
      {...useSiteLink(trackingPath(posCheckReference), { inApp: handleTrackOrder })}
    >
      <Text variant="trackOrderCTA">Track your Order</Text>
    </Pressable>
  </TrackComp>
);
