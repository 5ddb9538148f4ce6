import type { IconName } from "vornix/assets/icon-names";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { BrandIcon } from "../small/brand-icon";
import { Skeleton } from "../small/skeleton";
import { Line } from "./line";

const Detail = ({ iconName }: { iconName: IconName }) => (
  <HStack alignItems="center" flex={1} p={4} space={3}>
    <BrandIcon height={20} iconName={iconName} width={20} />
    <VStack flex={1} space={2}>
      <Line width="80%" />
      <Line width="60%" />
    </VStack>
  </HStack>
);

export const PickUpDetailsSkeleton = () => (
  <HStack
    bg="role.card"
    borderBottomWidth={1}
    borderColor="locaionAndTimeHeaderBorder"
    borderTopWidth={1}
  >
    <Detail iconName="location" />
    <Box bg="locaionAndTimeHeaderBorder" width="1px" />
    <Detail iconName="clock" />
  </HStack>
);

export const CurbsideCheckinSkeleton = () => (
  <ScrollView bounces={false} flex={1}>
    <PickUpDetailsSkeleton />
    <HStack alignItems="center" bg="role.card" justifyContent="space-between" p={4}>
      <Line width="40%" />
      <Line width={16} />
    </HStack>
    <VStack alignItems="center" p={4} space={4}>
      <Line width="60%" />
      <Skeleton height={48} rounded="lg" width={32} />
      <Line width="50%" />
      <Line width="40%" />
      <HStack
        alignItems="center"
        alignSelf="stretch"
        bg="role.section"
        p={3}
        rounded="lg"
        space={3}
      >
        <Box bg="white" boxSize={10} rounded="full" />
        <Line flex={1} />
        <Line width={12} />
      </HStack>
      <Skeleton height={12} rounded="lg" />
      <Skeleton height={12} rounded="lg" />
    </VStack>
  </ScrollView>
);
