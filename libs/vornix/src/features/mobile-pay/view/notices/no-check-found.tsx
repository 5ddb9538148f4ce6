import type { ReactNode } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

/** Says that the table has no order yet, and explains how to order and pay. */
export const NoCheckFound = () => (
  <ScrollView bg="mobilePayBgColor" flex={1}>
    <VStack alignSelf="center" maxWidth="375px" px={5} py={8} space={6} width="100%">
      <VStack alignItems="center" space={4}>
        <BrandIcon height={41} iconName="mpay-alert-icon" width={50} />
        <Text role="heading" textAlign="center" variant="noCheckHeaderText">
          Looks like you haven’t placed any order yet for this table
        </Text>
      </VStack>
      <Divider bg="themeSectionSeparator" />
      <Step
        iconName="no-check-one-icon"
        picture={<BrandIcon height={144} iconName="no-check-server-icon" width={144} />}
        text="Please place your order first with the server."
      />
      <Step
        iconName="no-check-two-icon"
        picture={
          <BrandImage
            alt=""
            fileName="mobile-pay-table-tent-scan"
            height="144px"
            resizeMode="contain"
            width="144px"
          />
        }
        text="Scan the QR code to pay for your order."
      />
    </VStack>
  </ScrollView>
);

interface StepProps {
  iconName: IconName;
  text: string;
  picture: ReactNode;
}

const Step = ({ iconName, text, picture }: StepProps) => (
  <HStack alignItems="center" space={4}>
    <VStack flex={1} space={2}>
      <BrandIcon height={32} iconName={iconName} width={32} />
      <Text color="role.body" fontSize={16} lineHeight={22}>
        {text}
      </Text>
    </VStack>
    <Center>{picture}</Center>
  </HStack>
);
