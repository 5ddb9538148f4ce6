import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Divider } from "vornix/ui/elements/divider";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";

interface BlockProps {
  width: string;
  height?: string;
  bg?: "skeletonColorGrey";
  rounded?: "full";
}

const Block = ({ height = "14px", ...block }: BlockProps) => (
  <Box bg="skeletonColorGrey" height={height} rounded={4} {...block} />
);

const days = ["1", "2", "3", "4", "5", "6", "7"];

interface RestaurantOutlineProps {
  header?: ReactNode;
  map?: ReactNode;
}

/** Grey blocks in the layout of a restaurant's page. */
export function RestaurantOutline({ header, map }: RestaurantOutlineProps) {
  const { bottom } = useInsets();
  return (
    <Box bg="role.page" flex={1}>
      {header}
      <Box accessibilityLabel="Loading" flex={1} overflow="hidden" role="progressbar">
        <Box bg="backgroundE5E5" height="140px">
          {map}
        </Box>
        <Box alignItems="center" mt="-52px" space={4}>
          <Box bg="#C4C4C4" borderColor="role.card" borderWidth={3} boxSize="104px" rounded={12} />
          <Block height="18px" width="180px" />
          <Block width="150px" />
          <Block width="130px" />
          <HStack space={6}>
            <Block width="110px" />
            <Block width="60px" />
          </HStack>
          <Block width="200px" />
        </Box>
        <Divider bg="currentStatusAndWaitlistDividerColor" mx={5} my={5} width="auto" />
        <Center space={4}>
          <Block width="260px" />
          <Block height="48px" width="70%" />
        </Center>
        <Box bg="role.section" flex={1} mt={6} px={5} py={6} space={4}>
          <Block height="18px" width="80px" />
          <HStack justifyContent="space-between">
            {days.map((day) => (
              <Block height="38px" key={day} rounded="full" width="38px" />
            ))}
          </HStack>
          {days.slice(1).map((day) => (
            <HStack justifyContent="space-between" key={day}>
              <Block width="110px" />
              <Block width="130px" />
            </HStack>
          ))}
        </Box>
      </Box>
      <Box alignItems="center" pb={`${Math.max(bottom, 12)}px`} pt={2}>
        <Block height="50px" width="90%" />
      </Box>
    </Box>
  );
}
