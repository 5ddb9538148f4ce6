import { trackingPath } from "vornix/features/orders/tracking/tracking-page";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { LinkComp } from "vornix/widgets/tracking/link-comp";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface TrackOrderCTAProps {
  /** The token by which the order is tracked. */
  posCheckReference?: string;
  handleTrackOrder: () => void;
}

export const TrackOrderCTA = ({ posCheckReference, handleTrackOrder }: TrackOrderCTAProps) => (
  <LinkComp href={trackingPath(posCheckReference)}>
    <TrackComp dataLinkInfo="Track Your Order">
      <Pressable
        accessibilityRole="button"
        onPress={() => handleTrackOrder()}
        variant="trackOrderCTA"
      >
        <Text variant="trackOrderCTA">Track your Order</Text>
      </Pressable>
    </TrackComp>
  </LinkComp>
);
