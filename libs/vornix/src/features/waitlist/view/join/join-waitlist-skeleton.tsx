import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";
import { Footer } from "./footer";

const Restaurant = () => (
  <VStack borderColor="role.line" borderWidth={1} overflow="hidden" rounded="lg">
    <Skeleton height="101px" />
    <VStack p={3} space={2}>
      <Line width="45%" />
      <Line width="60%" />
      <Line width="50%" />
    </VStack>
  </VStack>
);

const PartySize = () => (
  <VStack alignItems="center" space={4}>
    <Line width="50%" />
    <HStack alignSelf="stretch" justifyContent="space-between">
      {[1, 2, 3, 4, 5, 6, 7].map((guests) => (
        <Skeleton key={guests} height="40px" rounded="md" width="44px" />
      ))}
    </HStack>
    <Line width="70%" />
  </VStack>
);

export const FormSkeleton = () => (
  <VStack accessibilityLabel="Loading" accessible p={4} space={6}>
    <Restaurant />
    <PartySize />
    <Skeleton height="120px" rounded="lg" />
    <VStack space={6}>
      <Line width="35%" />
      {["name", "phone", "email"].map((field) => (
        <Line key={field} />
      ))}
    </VStack>
  </VStack>
);

/** The placeholder of the whole screen. */
export const JoinWaitlistSkeleton = () => (
  <Box bg="joinWaitlistBackgroundColor" flex={1}>
    <Box flex={1} overflow="hidden">
      <FormSkeleton />
    </Box>
    <Box pointerEvents="none">
      <Footer isDisabled />
    </Box>
  </Box>
);
