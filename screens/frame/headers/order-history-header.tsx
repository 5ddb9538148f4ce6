import { Platform } from "react-native";
import { Divider } from "vornix/ui/elements/divider";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { HeaderProps } from "./header-props";
import { HeaderTitle } from "./header-title";

const title = "Order Details";

/**
 * The header of a past order. On iPhones, this screen is a sheet, which begins below the status
 * bar.
 */
export function OrderHistoryHeader({ navigation }: HeaderProps) {
  const { top } = useInsets();
  return (
    <VStack bg="orderHistoryHeaderBgColor" pt={Platform.OS === "ios" ? 0 : `${top}px`}>
      <HStack alignItems="center" height="56px" justifyContent="center">
        <HeaderTitle accessibilityRole="header" color="orderHistoryHeaderTitleColor">
          {title}
        </HeaderTitle>
        <Pressable
          accessibilityLabel="close"
          accessibilityRole="button"
          onPress={() => navigation.goBack()}
          p={3}
          position="absolute"
          right={1}
        >
          <BrandIcon
            fill="role.onHeader"
            height={20}
            iconName="mobile-auth-close-icon-variant"
            width={20}
          />
        </Pressable>
      </HStack>
      <Divider bg="role.line" />
    </VStack>
  );
}
