import { Box } from "vornix/ui/elements/box";
import { Skeleton } from "vornix/ui/elements/skeleton";
import { HStack, VStack } from "vornix/ui/elements/stack";
import type { BottomCTA } from "../../list/view/wine-list-item";

const bar = { startColor: "wineSkeletonFooterItemBgColor", height: 3, rounded: "sm" } as const;

const Fact = () => (
  <VStack flex={1} space={2}>
    <Skeleton {...bar} width="50%" />
    <Skeleton {...bar} width="80%" />
  </VStack>
);

/** The placeholder of a wine's page while it loads. */
export const WineDetailsSkeleton = ({ showBottomCTAs }: { showBottomCTAs?: BottomCTA }) => (
  <Box bg="white" flex={1} overflow="hidden" p={4}>
    <HStack alignItems="center" space={4}>
      <Skeleton {...bar} height="114px" width="100px" />
      <VStack flex={1} space={3}>
        <Skeleton {...bar} width="80%" />
        <Skeleton {...bar} width="60%" />
        <Skeleton {...bar} width="30%" />
      </VStack>
    </HStack>
    <HStack mt={6} space={4}>
      <Fact />
      <Fact />
      <Fact />
    </HStack>
    <VStack mt={6} space={2}>
      <Skeleton {...bar} width="30%" />
      <Skeleton {...bar} width="60%" />
      <Skeleton {...bar} width="60%" />
    </VStack>
    <VStack flex={1} mt={6} space={3}>
      {["75%", "85%", "82%", "80%", "60%"].map((width) => (
        <Skeleton key={width} {...bar} width={width} />
      ))}
    </VStack>
    {showBottomCTAs && <Skeleton {...bar} alignSelf="center" height="60px" width="90%" />}
  </Box>
);
