import type { ReactNode } from "react";
import { withNonBreakingSpace } from "vornix/foundation/dates";
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";

interface LocationAndTimeBarProps {
  /** `location` and `time` each take a `BarHalf`, or a control around one. */
  location: ReactNode;
  time: ReactNode;
}

/** A bar with the place and the time of the pickup. */
export const LocationAndTimeBar = ({ location, time }: LocationAndTimeBarProps) => (
  <HStack
    bg="locaionAndTimeHeaderBg"
    borderBottomWidth={1}
    borderColor="locaionAndTimeHeaderBorder"
    borderTopWidth={1}
  >
    <Box flex={1}>{location}</Box>
    <Box bg="locaionAndTimeHeaderBorder" width="1px" />
    <Box flex={1}>{time}</Box>
  </HStack>
);

interface BarHalfProps {
  iconName: "location" | "clock";
  title: string;
  value?: string;
  isLink?: boolean;
}

export const BarHalf = ({ iconName, title, value, isLink }: BarHalfProps) => (
  <HStack alignItems="center" px={4} py={3} space={2.5}>
    <BrandIcon fill="secondary.300" height={22} iconName={iconName} width={22} />
    <VStack flex={1}>
      <Text color="themeGrey" fontSize="xs" lineHeight={4}>
        {title}
      </Text>
      <Text
        color={isLink ? "secondary.300" : "role.heading"}
        lineHeight={5}
        ml={0}
        noOfLines={2}
        variant="orderTrackingLocationTimeSectionText"
      >
        {withNonBreakingSpace(value ?? " ")}
      </Text>
    </VStack>
  </HStack>
);
