import { useRef } from "react";
import type { IconName } from "vornix/assets/icon-names";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { ModalHeader } from "vornix/widgets/dialogs/modal-header";
import { MapSection } from "vornix/widgets/sheets/map-section";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { CurbsideBannerStand } from "vornix/widgets/small/curbside-banner-stand";
import { IconButton } from "vornix/widgets/small/icon-button";
import { RestaurantLocationBottomSheet } from "../../components/sheets/restaurant-location-bottom-sheet";
import { type Navigator, openRoute } from "../../navigation/open-route";

/** A sample page for a curbside order. No screen opens it yet. */
export function CurbsidePickup({ navigation }: { navigation: Navigator }) {
  const presentSheet = useRef<(() => void) | null>(null);
  const closeSheet = useRef<(() => void) | null>(null);
  const { bottom } = useInsets();
  return (
    <Box bg="curbsidePickupScreenBackground" flex={1}>
      <ModalHeader
        BackIcon={
          <IconButton
            iconName="overlay-header-close"
            iconSize={20}
            label="close"
            onPress={() => navigation.goBack()}
            position="absolute"
            right={1}
          />
        }
        Title={
          <Text fontSize={20} py={4} role="heading" variant="title">
            Your curbside pickup
          </Text>
        }
      />
      <ScrollView flex={1} showsVerticalScrollIndicator={false}>
        <CurbsideDetails />
        <Box p={4}>
          <MapSection onClick={() => presentSheet.current?.()} />
        </Box>
      </ScrollView>
      <Pressable
        alignItems="center"
        justifyContent="center"
        mb={`${bottom}px`}
        minHeight="56px"
        onPress={() => openRoute(navigation, "Home")}
      >
        <Text color="secondary.300" fontSize={18}>
          Go to Home
        </Text>
      </Pressable>
      <RestaurantLocationBottomSheet closeModalRef={closeSheet} presentModalRef={presentSheet} />
    </Box>
  );
}

const CurbsideDetails = () => (
  <VStack bg="curbsidePickupScreenDetailsBackground" p={5} roundedBottom={24} space={4}>
    <HStack alignItems="center" space={2}>
      <BrandIcon height={20} iconName="location-pin-red" width={20} />
      <Text color="secondary.300" fontSize={16}>
        Times Square
      </Text>
    </HStack>
    <Text>Today, 2:00 PM</Text>
    <Box alignSelf="center" bg="curbsidePickupScreenDetailsDivider" height="1px" width="90%" />
    <HStack alignItems="center" space={5}>
      <CurbsideBannerStand
        height="178px"
        imageName="curbside-waiting-stand"
        toLeftTag="PQ"
        toRightTag="GO"
        waitingNumber="23"
        width="106px"
      />
      <VStack flex={1} space={2}>
        <BrandIcon height={45} iconName="curbside-success-check" width={45} />
        <Text color="curbsidePickupScreenDetailsSubText" fontSize={16} fontWeight={500}>
          You're checked in!
        </Text>
        <Text>Your order will be out shortly</Text>
      </VStack>
    </HStack>
    <VStack>
      <Row iconName="curbside-order-cutlery" name="Order" value="#1048576204918" />
      <Row iconName="curbside-order-amount" name="Total" value="$67.83" />
      <Row iconName="curbside-order-vehicle" name="Arriving in a Black Car" note="EDIT" />
    </VStack>
  </VStack>
);

interface RowProps {
  iconName: IconName;
  name: string;
  value?: string;
  note?: string;
}

const Row = ({ iconName, name, value, note }: RowProps) => (
  <VStack>
    <Box bg="waitlistSubCardsVerticalDivider" height="14px" ml="19px" width="1px" />
    <HStack alignItems="center" space={3}>
      <Center bg="curbsidePickupScreenDetailsIconsBackground" boxSize="39px" rounded="full">
        <BrandIcon height={16} iconName={iconName} width={16} />
      </Center>
      <Text flex={1}>
        {`${name} `}
        <Text fontWeight={500}>{value}</Text>
      </Text>
      {note && <Text color="curbsidePickupScreenDetailsEditButtonText">{note}</Text>}
    </HStack>
  </VStack>
);
