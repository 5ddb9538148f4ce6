import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "../small/brand-icon";

const text = "Having trouble? Call us";

export default function CallForHelpSection({
  restaurantPhoneNumber,
}: {
  restaurantPhoneNumber?: string | null;
}) {
  const { platformUtil } = useStore();
  if (!restaurantPhoneNumber) return null;
  return (
    <HStack variant="orderTrackingCallHelpHStack">
      <Text flexShrink={1} variant="orderTrackingCallHelpText">
        {text}
      </Text>
      <Pressable
        accessibilityLabel={text}
        onPress={() => platformUtil.openLink(`tel:${restaurantPhoneNumber}`)}
        p={2}
      >
        <BrandIcon height={40} iconName="call-in-to-go" width={40} />
      </Pressable>
    </HStack>
  );
}
