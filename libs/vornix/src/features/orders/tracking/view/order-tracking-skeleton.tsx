import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { PickUpDetailsSkeleton } from "vornix/widgets/skeletons/curbside-checkin-skeleton";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";

/** The placeholder for the tracking page. */
export const OrderTrackingSkeleton = () => (
  <Box bg="role.card" flex={1}>
    <PickUpDetailsSkeleton />
    <HStack justifyContent="space-between" px={4} py={4}>
      <Line width="40%" />
      <Line width={16} />
    </HStack>
    <VStack bg="orderStatusSectionBg" p={4} space={6}>
      <Line height={5} width="60%" />
      {[1, 2, 3, 4].map((step) => (
        <HStack key={step} space={3}>
          <Skeleton boxSize="24px" rounded="full" />
          <Skeleton boxSize="40px" rounded="full" />
          <VStack flex={1} space={2}>
            <Line width="50%" />
            <Line width="80%" />
          </VStack>
          {step === 1 && <Line width={12} />}
        </HStack>
      ))}
    </VStack>
    <Box p={4}>
      <Skeleton height={12} rounded="lg" />
    </Box>
  </Box>
);
