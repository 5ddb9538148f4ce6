import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";

const Row = () => (
  <HStack alignItems="center" height={12} px={6} space={4}>
    <Skeleton boxSize={6} rounded="sm" />
    <Line width="50%" />
  </HStack>
);

/** Shown while the More menu loads. */
export const MoreStackSkeleton = () => (
  <Box bg="#C4C4C4" flex={1} pt={`${useInsets().top + 16}px`}>
    <Skeleton alignSelf="center" height={10} mb="38px" rounded="md" width="154px" />
    <Box bg="backgroundWhite" borderTopRadius={24} flex={1}>
      <Box bg="backgroundWhite" boxSize="75px" ml={6} mt="-38px" p="6px" rounded="full">
        <Skeleton flex={1} rounded="full" />
      </Box>
      <VStack px={6} py={3} space={3}>
        <Line width="60%" />
        <HStack justifyContent="space-between">
          <Line width="46%" />
          <Line width="46%" />
        </HStack>
      </VStack>
      {[1, 2, 3, 4, 5].map((row) => (
        <Row key={row} />
      ))}
      <Divider bg="dividerBackgroundColor" my={2} />
      <Row />
      <Row />
    </Box>
  </Box>
);
