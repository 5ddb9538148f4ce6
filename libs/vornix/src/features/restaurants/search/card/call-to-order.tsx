import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { Color } from "vornix/ui/style/style-types";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TrackComp } from "vornix/widgets/tracking/track-comp";

interface CallToOrderProps {
  /** Calls the restaurant. Without this callback, only the text shows. */
  onPress?: () => void;
  color: Color;
}

export function CallToOrder({ onPress, color }: CallToOrderProps) {
  const words = (
    <Text color={color} flexShrink={1} fontSize={{ base: 12, md: 14 }}>
      {t(
        "text.location_search_restaurant_togo_off",
        "Please call the restaurant to place an order.",
      )}
    </Text>
  );
  if (!onPress) return <Box mt={2}>{words}</Box>;
  return (
    <TrackComp dataLinkInfo="call restaurant | location search">
      <Pressable
        alignItems="center"
        flexDirection="row"
        justifyContent="space-between"
        minHeight="44px"
        mt={1}
        onPress={() => onPress()}
        role="button"
      >
        {words}
        <BrandIcon alt="" height={22} iconName="phone-dialer" width={22} />
      </Pressable>
    </TrackComp>
  );
}
