import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { BackToLocker } from "../../parts/back-to-locker";

/** Confirms that the guest has accepted a gift. */
export const WineGiftAccepted = ({ sender, receiver }: { sender: string; receiver: string }) => (
  <Box bg="mobileAppAuthBg" flex={1}>
    <Center flex={1} px={8}>
      <VStack alignItems="center" space={4}>
        <BrandIcon alt="" height={98} iconName="wine-gift-accepted-tick" width={98} />
        <Text color="role.heading" fontSize={24} role="heading" variant="title">
          Wine Gift Accepted
        </Text>
        <Text color="themeGrey" fontSize={16} lineHeight={24} textAlign="center">
          {`Hi ${receiver}, we will let ${sender} know that you have accepted the wine gift`}
        </Text>
      </VStack>
    </Center>
    <BackToLocker />
  </Box>
);
