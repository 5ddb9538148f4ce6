import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** The header of a login form: a close icon and the brand's logo. */
export const AuthHeader = observer(function AuthHeader({ onClose }: { onClose?: () => void }) {
  const brandName = useStore().common.appAttributes?.concept?.conceptCodeDesc;
  return (
    <VStack alignItems="center">
      <Pressable accessibilityRole="button" alignSelf="flex-end" onPress={() => onClose?.()} p={3}>
        <BrandIcon alt="close" height={20} iconName="mobile-auth-close-icon" width={20} />
      </Pressable>
      <BrandIcon alt={brandName} height={44} iconName="auth-brand-logo" width={168} />
    </VStack>
  );
});

export const AuthHeaderText = ({ headingLabel }: { headingLabel: string }) => (
  <Text
    accessibilityRole="header"
    color="mobileAuthHeaderText"
    lineHeight={32}
    textAlign="center"
    variant="mobileAuthHeaderText"
  >
    {headingLabel}
  </Text>
);
