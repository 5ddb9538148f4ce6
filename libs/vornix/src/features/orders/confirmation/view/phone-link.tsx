import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import type { VariantName } from "vornix/ui/style/style-types";
import { widened } from "vornix/widgets/layout/touch-area";

interface PhoneLinkProps {
  /** As the brand writes it; without a number there is nothing to call. */
  phoneNumber?: string | null;
  variant: VariantName;
}

/** A number that the phone dials at a touch. */
export function PhoneLink({ phoneNumber, variant }: PhoneLinkProps) {
  const { platformUtil } = useStore();
  if (!phoneNumber) return null;
  return (
    <Pressable
      accessibilityRole="link"
      alignSelf="flex-start"
      onPress={() => platformUtil.openLink(`tel:${phoneNumber}`)}
      {...widened(9)}
    >
      <Text borderBottomWidth={0} underline variant={variant}>
        {phoneNumber}
      </Text>
    </Pressable>
  );
}
