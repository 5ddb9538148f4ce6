import { useWindowDimensions } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "../small/brand-icon";
import { Skeleton } from "../small/skeleton";
import { Line } from "./line";
import { PlaceholderHeader } from "./placeholder-header";

const title = "Select Location";

const Place = () => (
  <HStack p={4} space={3}>
    <VStack alignItems="center" space={2}>
      <Skeleton boxSize={8} rounded="full" />
      <Line width={8} />
    </VStack>
    <VStack flex={1} space={2}>
      <Line width="80%" />
      <Line width="60%" />
      <Line width="40%" />
    </VStack>
    <Skeleton alignSelf="center" height={8} rounded="md" width={16} />
  </HStack>
);

export function PreferredLocationSkeleton() {
  const { height } = useWindowDimensions();
  return (
    <Box _android={{ mt: `${useInsets().top}px` }} bg="role.card" flex={1} overflow="hidden">
      <PlaceholderHeader
        right={<BrandIcon height={20} iconName="preferred-location-close-icon" width={20} />}
        title={title}
      />
      <Divider bg="themeSectionSeparator" />
      <Line m={4} width="40%" />
      <Skeleton height={`${height / 2}px`} />
      <VStack alignItems="center" p={3} space={3}>
        <Skeleton height={1} rounded="full" width={12} />
        <Line />
      </VStack>
      <Place />
      <Divider bg="themeSectionSeparator" />
      <Place />
    </Box>
  );
}
