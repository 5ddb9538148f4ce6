import type { IconName } from "vornix/assets/icon-names";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { CTABox } from "../../payment/view/order/cta-box";

interface DetailsTileProps {
  iconName: IconName;
  title: string;
  value?: string;
  isMissing?: boolean;
  onPress: () => void;
}

/** A tile with the current value of a detail, such as the pickup time. */
export const DetailsTile = ({ isMissing, title, value, ...box }: DetailsTileProps) => (
  <CTABox flex={1} {...box} {...(isMissing && { borderColor: "role.error" })}>
    <VStack flex={1} space={0.5}>
      <Text color="role.muted" fontSize={12} fontWeight={300} lineHeight={15}>
        {title}
      </Text>
      <Text
        color={isMissing ? "role.error" : "role.text"}
        fontSize={12}
        fontWeight={500}
        lineHeight={15}
      >
        {value}
      </Text>
    </VStack>
  </CTABox>
);
