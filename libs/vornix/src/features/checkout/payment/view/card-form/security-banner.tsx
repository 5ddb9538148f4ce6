import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

export const SecurityBanner = () => (
  <HStack
    alignItems="center"
    bg="role.panel"
    px={2.5}
    py={2.5}
    radiusValue={8}
    space={2}
    variant="borderRadiusValue"
  >
    <BrandIcon height={27} iconName="add-card-secure-lock" width={22} />
    <VStack aria-hidden flex={1}>
      <Text fontSize={13} fontWeight={500} variant="addCreditCard_securityBanner_titleText">
        Secure Credit Card Payment
      </Text>
      <Text color="role.muted" fontSize={11} lineHeight={16}>
        Secured by 256 bit SSL encryption
      </Text>
    </VStack>
    <BrandImage fileName="geo-trust-secured-card" height={30} resizeMode="contain" width={60} />
  </HStack>
);
