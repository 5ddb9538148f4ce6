import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { Skeleton } from "../small/skeleton";
import { Line } from "./line";

const Separator = () => <Divider bg="themeSectionSeparator" />;

const Item = () => (
  <>
    <HStack px={4} space={4}>
      <Skeleton boxSize={16} rounded="lg" />
      <VStack flex={1} space={2}>
        <Line width="80%" />
        <Line width="60%" />
        <Line width="40%" />
      </VStack>
      <Line width={12} />
    </HStack>
    <HStack justifyContent="flex-end" px={4} space={4}>
      <Skeleton height={6} rounded="md" width={16} />
      <Skeleton height={6} rounded="md" width={16} />
      <Skeleton height={6} rounded="md" width={20} />
    </HStack>
    <Separator />
  </>
);

export const CartLinesSkeleton = () => (
  <VStack py={4} space={4}>
    <Item />
    <Item />
  </VStack>
);

export const CartSkeleton = () => (
  <Box bg="cartScreenBackgroundColor" flex={1} mt={`${useInsets().top}px`}>
    <VStack py={4} space={4}>
      <HStack alignItems="center" justifyContent="space-between" px={4}>
        <Skeleton height={6} rounded="md" width={10} />
        <Skeleton height={8} rounded="full" width="60%" />
      </HStack>
      <Line mx={4} width="40%" />
      <Separator />
      <Item />
      <Item />
      <Wide />
      <VStack px={4} space={2}>
        <Line width="70%" />
        <Line width="50%" />
      </VStack>
      <Wide />
    </VStack>
  </Box>
);

const Wide = () => (
  <Box px={4}>
    <Skeleton height={12} rounded="lg" />
  </Box>
);
