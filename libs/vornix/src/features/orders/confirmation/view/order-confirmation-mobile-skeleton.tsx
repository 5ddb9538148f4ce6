import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";
import { CardLayout } from "./card-layout";

/** The placeholder for the confirmation page in the phone app. */
export const OrderConfirmationMobileSkeleton = () => (
  <Box bg="orderConfirmationBackground" flex={1} overflow="hidden">
    <CardLayout alignItems="center" mt={16} p={4} space={3}>
      <Skeleton height="73px" mt="-52px" rounded="full" width="73px" />
      <Line height={5} width="60%" />
      <Line width="80%" />
      <Divider bg="orderConfirmationDivider" />
      {["40%", "30%"].map((width) => (
        <HStack key={width} justifyContent="space-between" width="100%">
          <Line width={width} />
          <Line width="20%" />
        </HStack>
      ))}
      <Skeleton height="48px" rounded="lg" />
    </CardLayout>
    <CardLayout p={4} space={5}>
      {["70%", "50%"].map((width) => (
        <HStack key={width} space={3}>
          <Skeleton boxSize="24px" rounded="full" />
          <VStack flex={1} space={2}>
            <Line width="40%" />
            <Line width={width} />
          </VStack>
        </HStack>
      ))}
    </CardLayout>
    <CardLayout p={4} space={4}>
      <Line height={5} width="70%" />
      {[1, 2, 3].map((step) => (
        <HStack key={step} alignItems="center" space={3}>
          <Skeleton boxSize="20px" rounded="full" />
          <Skeleton boxSize="64px" rounded="sm" />
          <VStack flex={1} space={2}>
            <Line />
            <Line width="60%" />
          </VStack>
        </HStack>
      ))}
    </CardLayout>
  </Box>
);
