import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Skeleton } from "vornix/ui/elements/skeleton";
import { HStack, VStack } from "vornix/ui/elements/stack";

const bar = { startColor: "wineListSkeletonBgColor", height: 3, rounded: "sm" } as const;
const lines = Array.from({ length: 13 }, (_, index) => index);

/** The placeholder of the wine list while it loads. */
export const WineListSkeleton = () => (
  <Box bg="wineListLocationScrollViewBgColor" flex={1} overflow="hidden">
    <Box bg="wineListSkeletonContainerBgColor" px={4} py={2}>
      <HStack
        alignItems="center"
        bg="wineListSkeletonLocationContainerBgColor"
        height="44px"
        px={3}
        space={3}
      >
        <Skeleton {...bar} boxSize={5} />
        <Skeleton {...bar} width="40%" />
        <Box flex={1} />
        <Skeleton {...bar} width="15%" />
      </HStack>
    </Box>
    <ScrollingNavigationSkeleton />
    <HStack
      alignItems="center"
      bg="wineListSkeletonSearchBarBgColor"
      height="52px"
      px={4}
      space={3}
    >
      <Skeleton {...bar} boxSize={6} />
      <Skeleton {...bar} width="50%" />
      <Box flex={1} />
      <Skeleton {...bar} boxSize={5} />
    </HStack>
    <AlphabetsListSkeleton />
  </Box>
);

const ScrollingNavigationSkeleton = () => (
  <HStack
    alignItems="center"
    bg="wineListSkeletonContainerBgColor"
    height="48px"
    justifyContent="space-evenly"
  >
    {lines.slice(0, 4).map((line) => (
      <Skeleton key={line} {...bar} width="20%" />
    ))}
  </HStack>
);

const AlphabetsListSkeleton = () => (
  <VStack px={4}>
    {lines.map((line) => (
      <Box key={line}>
        <Skeleton {...bar} my="18px" width={line % 2 ? "60%" : "45%"} />
        <Divider bg="wineListSkeletonDividerColor" />
      </Box>
    ))}
  </VStack>
);
