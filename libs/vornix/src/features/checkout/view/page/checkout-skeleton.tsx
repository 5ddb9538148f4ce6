import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";

/** The placeholder of the checkout's first page. */
export const OrderDetailsSkeleton = () => (
  <Box aria-busy bg="orderDetailsSkeletonBgColor" flex={1}>
    {/* The tabs of the steps */}
    <HStack alignItems="center" height="48px" justifyContent="space-around">
      <Line width="30%" />
      <Line width="30%" />
    </HStack>
    <HStack
      alignItems="center"
      bg="mobileOrderDetailsBanner"
      height="52px"
      justifyContent="space-between"
      px={4}
    >
      <Line width="40%" />
      <Line width="16%" />
    </HStack>
    <VStack px={4} py={5} space={4}>
      <Line height={5} width="45%" />
      <HStack space={2}>
        <Tile />
        <Tile />
      </HStack>
      <Row width="60%" />
      <Row width="50%" />
      <Divider bg="themeSectionSeparator" />
      <Row width="55%" />
    </VStack>
    <Box bg="settingScreenBg" height="8px" />
    <VStack flex={1} px={4} py={5} space={4}>
      <Line height={5} width="40%" />
      <Row width="70%" />
      <Skeleton height="64px" rounded="lg" />
      <Line width="45%" />
    </VStack>
    <Box alignItems="center" pb={4}>
      <Skeleton height="50px" rounded="md" width="95%" />
    </Box>
  </Box>
);

const Frame = ({ children }: { children: ReactNode }) => (
  <HStack
    alignItems="center"
    borderColor="themeSectionSeparator"
    borderWidth={1}
    flex={1}
    height="64px"
    px={3}
    rounded="lg"
    space={2}
  >
    {children}
  </HStack>
);

const Tile = () => (
  <Frame>
    <Skeleton boxSize="20px" rounded="full" />
    <VStack flex={1} space={2}>
      <Line width="60%" />
      <Line width="90%" />
    </VStack>
  </Frame>
);

const Row = ({ width }: { width: string }) => (
  <HStack alignItems="center" justifyContent="space-between" minH="44px">
    <Line width={width as "60%"} />
    <Skeleton height={6} rounded="md" width={16} />
  </HStack>
);
