import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

const Picture = ({ fileName, height }: { fileName: string; height: number }) => (
  <BrandImage alt="" fileName={fileName} height={`${height}px`} resizeMode="contain" width="100%" />
);

const Words = ({ children }: { children: ReactNode }) => (
  <Text lineHeight={17} textAlign="center" variant="mobilePayStepsBody">
    {children}
  </Text>
);

const Step = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack pb={4} space={3}>
    <Text role="heading" variant="mobilePayStepsHeading">
      {title}
    </Text>
    {children}
  </VStack>
);

/** For restaurants that have codes on the tables as well as on the checks. */
export const StepsInPictures = ({ brandName }: { brandName: string }) => (
  <Box pb={4}>
    <Step title="1. Scan QR code or enter pay code">
      <HStack alignItems="center" px={5} space={4}>
        <VStack alignItems="center" flex={1} space={2}>
          <Words>From the table tent</Words>
          <Picture fileName="mobile-pay-table-tent-scan" height={130} />
          <BrandIcon height={28} iconName="mobile-pay-or-circle" width={28} />
          <Words>Or enter pay code</Words>
          <Picture fileName="mobile-pay-check-scan-closeup" height={100} />
        </VStack>
        <VStack alignItems="center" flex={1} space={2}>
          <Words>From the check</Words>
          <Picture fileName="mobile-pay-check-scan" height={190} />
        </VStack>
      </HStack>
    </Step>
    <Step title="2. Pay">
      <HStack alignItems="center" px={5} space={4}>
        <Box flex={1}>
          <Picture fileName="mobile-pay-cards" height={120} />
        </Box>
        <Box flex={1}>
          <Text lineHeight={18} variant="mobilePayStepsBody">
            {`using your credit card or gift card information, or log in to your ${brandName} Account.`}
          </Text>
        </Box>
      </HStack>
    </Step>
    <Step title="3. Be On Your Way">
      <HStack alignItems="center" px={5} space={4}>
        <Box flex={1}>
          <Text lineHeight={18} variant="mobilePayStepsBody">
            and your server will be notified automatically. You’ll receive an email with your
            itemized check.
          </Text>
        </Box>
        <Box flex={1}>
          <Picture fileName="mobile-pay-restaurant" height={130} />
        </Box>
      </HStack>
    </Step>
  </Box>
);
