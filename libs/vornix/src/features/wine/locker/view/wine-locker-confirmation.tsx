import { useStore } from "vornix/core/use-store";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { WineButton } from "../../parts/wine-button";

interface WineLockerConfirmationProps {
  header?: string;
  heading: string;
  message: string;
}

/** Confirms a change of the guest's locker, or a request to the restaurant. */
export function WineLockerConfirmation(props: WineLockerConfirmationProps) {
  const { header, heading, message } = props;
  const { platformUtil } = useStore();
  return (
    <Box bg="mobileAppAuthBg" flex={1}>
      <CustomMobileHeader
        fromMenu
        title={
          <Text color="reservationHeaderTitleColor" variant="headerTitle">
            {(header || heading).toUpperCase()}
          </Text>
        }
      />
      <Center flex={1} px={6}>
        <VStack alignItems="center" space={4} width="100%">
          <BrandIcon alt="" height={140} iconName="keyholder-confirmation" width={140} />
          <Text
            color="role.heading"
            fontSize={24}
            fontWeight={700}
            role="heading"
            textAlign="center"
            variant="title"
          >
            {heading}
          </Text>
          <Text color="role.body" fontSize={16} lineHeight={23} textAlign="center">
            {message}
          </Text>
          <WineButton
            mt={4}
            onPress={() => platformUtil.navigateToRoute("WineLockerLanding")}
            title="BACK TO WINE LOCKER"
            width="100%"
          />
        </VStack>
      </Center>
    </Box>
  );
}
