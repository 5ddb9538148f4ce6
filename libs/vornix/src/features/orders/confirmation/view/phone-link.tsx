import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";

interface PhoneLinkProps {
  /** The formatted number. Without a number, nothing is rendered. */
  phoneNumber?: string | null;
  variant: VariantName;
}

/** A phone number that starts a call when it is pressed. */
export function PhoneLink({ phoneNumber, variant }: PhoneLinkProps) {
  const { platformUtil } = useStore();
  if (!phoneNumber) return null;
  return (
    <Pressable
      accessibilityRole="link"
      alignSelf="flex-start"
      onPress={() => platformUtil.openLink(`tel:${phoneNumber}`)}
      {...extraTouchArea(9)}
    >
      <Text borderBottomWidth={0} underline variant={variant}>
        {phoneNumber}
      </Text>
    </Pressable>
  );
}
