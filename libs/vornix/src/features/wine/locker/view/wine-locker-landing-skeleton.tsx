import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Skeleton } from "vornix/ui/elements/skeleton";
import { HStack, VStack } from "vornix/ui/elements/stack";

const bar = { startColor: "wineSkeletonItemBgColor", height: 3, rounded: "sm" } as const;
const line = <Divider bg="wineSkeletonDividerBgColor" />;

const Row = () => (
  <>
    <HStack alignItems="center" height="52px" justifyContent="space-between">
      <Skeleton {...bar} width="50%" />
      <Skeleton {...bar} boxSize={4} />
    </HStack>
    {line}
  </>
);

const WineRow = () => (
  <>
    <HStack alignItems="center" py={3} space={3}>
      <Skeleton {...bar} height="55px" width="43px" />
      <VStack flex={1} space={2}>
        <Skeleton {...bar} width="50%" />
        <Skeleton {...bar} width="40%" />
      </VStack>
      <Skeleton {...bar} boxSize={4} />
    </HStack>
    {line}
  </>
);

/** The placeholder of the guest's locker while it loads. */
export const WineLockerLandingSkeleton = () => (
  <Box bg="mobileAppAuthBg" flex={1} overflow="hidden">
    <VStack
      bg="wineSkeletonFooterItemBgColor"
      height="277px"
      justifyContent="flex-end"
      p={4}
      space={4}
    >
      <HStack space={3}>
        <Skeleton {...bar} boxSize={5} />
        <VStack flex={1} space={2}>
          <Skeleton {...bar} width="50%" />
          <Skeleton {...bar} width="30%" />
        </VStack>
      </HStack>
      <HStack justifyContent="space-between">
        <Skeleton {...bar} width="60%" />
        <Skeleton {...bar} boxSize={4} />
      </HStack>
      {line}
      <Skeleton {...bar} width="30%" />
    </VStack>
    <Box px={4}>
      {[1, 2, 3, 4, 5, 6].map((row) => (
        <Row key={row} />
      ))}
      <Skeleton {...bar} alignSelf="center" my={6} width="140px" />
      {[1, 2, 3].map((row) => (
        <WineRow key={row} />
      ))}
    </Box>
  </Box>
);
