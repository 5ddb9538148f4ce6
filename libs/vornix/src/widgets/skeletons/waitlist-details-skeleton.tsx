import { Fragment } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { BrandIcon } from "../small/brand-icon";
import { Skeleton } from "../small/skeleton";
import { Line } from "./line";
import { PlaceholderHeader } from "./placeholder-header";

const title = "Waitlist Details";

const WaitTime = () => (
  <VStack alignItems="center" bg="role.section" m={4} p={4} rounded="lg" space={3}>
    <Line width="50%" />
    <HStack alignSelf="stretch" bg="role.card" p={4} rounded="lg" space={4}>
      <Skeleton boxSize={16} rounded="md" />
      <VStack flex={1} space={2}>
        <Line width="80%" />
        <Line width="60%" />
        <Line width="70%" />
        <Line width="40%" />
      </VStack>
    </HStack>
    <Line width="70%" />
    <Line width="50%" />
    <Line width="60%" />
    <Line width="40%" />
    <Line width="50%" />
  </VStack>
);

const actions = ["call", "directions", "leave"];

/** Stands in for the guest's place on a waitlist while its screen loads. */
export const WaitlistDetailsSkeleton = () => (
  <Box flex={1} mt={`${useInsets().top}px`}>
    <PlaceholderHeader
      left={<BrandIcon height={28} fill="role.heading" iconName="arrow-left" width={28} />}
      right={<BrandIcon height={20} iconName="overlay-header-close" width={20} />}
      title={title}
    />
    <WaitTime />
    <HStack px={4}>
      {actions.map((action, index) => (
        <Fragment key={action}>
          {index ? <Divider bg="themeSectionSeparator" orientation="vertical" /> : null}
          <VStack alignItems="center" flex={1} px={2} space={2}>
            <Skeleton boxSize={12} rounded="full" />
            <Line width="70%" />
            <Line width="50%" />
          </VStack>
        </Fragment>
      ))}
    </HStack>
  </Box>
);
