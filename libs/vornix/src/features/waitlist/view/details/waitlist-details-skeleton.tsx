import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";
import { WaitlistHeader } from "./waitlist-header";

/** The placeholder for the details of an entry or a visit. */
export const PlaceSkeleton = () => (
  <Box flex={1}>
    <VStack accessibilityLabel="Loading" accessible alignItems="center" px={4} py={6} space={5}>
      <Skeleton height={6} rounded="sm" width="70%" />
      <Skeleton height="84px" rounded="lg" width="100%" />
      <Line width="30%" />
      <Line width="80%" />
      <Line width="60%" />
    </VStack>
    <Box px={4}>
      <Skeleton height="170px" rounded="lg" width="100%" />
    </Box>
  </Box>
);

/** The placeholder of a screen about an entry or a visit. */
export const WaitlistDetailsSkeleton = () => (
  <Box bg="role.page" flex={1}>
    <WaitlistHeader closeFunction={() => {}} />
    <Divider />
    <PlaceSkeleton />
  </Box>
);
