import type { IconName } from "vornix/assets/icon-names";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface PromoCTAProps {
  text: string;
  ctaText: string;
  iconName: IconName;
  onPress: () => void;
}

/** A line with a text and a link, such as the invitation to the survey. */
export const PromoCTA = ({ text, ctaText, iconName, onPress }: PromoCTAProps) => (
  <HStack alignItems="center" px={4} space={4}>
    <BrandIcon height={34} iconName={iconName} width={34} />
    <HStack alignItems="center" flex={1} flexWrap="wrap" gap={1}>
      <Text color="mobileResetPasswordText" fontSize={16} fontWeight={300} lineHeight={6}>
        {text}
      </Text>
      <Pressable
        accessibilityLabel={ctaText}
        alignItems="center"
        direction="row"
        minHeight="44px"
        onPress={onPress}
        space={1.5}
      >
        <Text color="secondary.300" fontSize={16} lineHeight={6}>
          {ctaText}
        </Text>
        <ArrowIcon direction="right" height={10} stroke="secondary.300" width={6} />
      </Pressable>
    </HStack>
  </HStack>
);
