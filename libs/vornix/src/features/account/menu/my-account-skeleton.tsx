import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";

/** Shown while the account loads. */
export const MyAccountSkeleton = () => (
  <Box bg="myAccountScreenBackroundColor" flex={1}>
    <HStack alignItems="center" height="120px" px={4} space={4}>
      <Skeleton borderColor="white" borderWidth={2} rounded="full" size={20} />
      <VStack flex={1} space={2}>
        <Line width="80%" />
        <Line width="70%" />
        <Line width="55%" />
        <Line width="10%" />
      </VStack>
    </HStack>
    <VStack px={4} space={3}>
      {[2, 2, 3, 2].map((lines, card) => (
        <HStack
          alignItems="center"
          bg="myAccountCardBackground"
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change
          key={card}
          minH="64px"
          p={4}
          rounded={8}
          space={4}
        >
          <Skeleton boxSize={6} rounded="sm" />
          <VStack flex={1} space={2}>
            <Line width="60%" />
            {lines > 2 && <Line width="75%" />}
            <Line width="40%" />
          </VStack>
        </HStack>
      ))}
    </VStack>
  </Box>
);
