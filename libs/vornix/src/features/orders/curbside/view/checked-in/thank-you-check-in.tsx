import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useCurbside } from "../use-check-in";

interface ThankYouCheckInProps {
  title: string;
  message: string;
}

const Tick = () => <BrandIcon height={40} iconName="tick-mark" width={40} />;

const Words = ({ title, message, isCentered }: ThankYouCheckInProps & { isCentered?: boolean }) => (
  <VStack space={1}>
    <Text
      color="role.heading"
      fontSize={20}
      fontWeight={600}
      lineHeight={6}
      role="heading"
      textAlign={isCentered ? "center" : "left"}
    >
      {title}
    </Text>
    <Text color="role.text" lineHeight={5} textAlign={isCentered ? "center" : "left"}>
      {message}
    </Text>
  </VStack>
);

/** The order's situation, and the parking spot if it is known. */
export const ThankYouCheckIn = observer(function ThankYouCheckIn(props: ThankYouCheckInProps) {
  const { isParkingSpotAvailable: spot, isParkingDescriptionAvailable: place } =
    useCurbside().curbsideModel;
  if (spot) {
    return (
      <HStack alignItems="center" px={4} pt={6} space={4}>
        <VStack flex={1} space={3}>
          <Tick />
          <Words {...props} />
        </VStack>
        <Box height="176px" width="140px">
          <BrandImage alt="" fileName="parking-board" height="176px" width="140px" />
          <Text
            color="role.heading"
            fontSize={54}
            fontWeight={700}
            left={0}
            lineHeight={66}
            position="absolute"
            textAlign="center"
            top="55px"
            width="100%"
          >
            {String(spot)}
          </Text>
        </Box>
      </HStack>
    );
  }
  return (
    <VStack alignItems="center" px={6} pt={8} space={3}>
      <Tick />
      <Words {...props} isCentered />
      {place ? (
        <VStack alignItems="center" pt={2} space={1}>
          <Text color="themeGrey">Parking spot details:</Text>
          <Text color="role.heading" textAlign="center">
            {place}
          </Text>
        </VStack>
      ) : null}
    </VStack>
  );
});
