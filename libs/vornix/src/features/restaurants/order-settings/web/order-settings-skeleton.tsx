import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Skeleton } from "vornix/widgets/small/skeleton";

/** A placeholder for the narrow order settings bar. */
export const OrderSettingsSkeleton = () => (
  <HStack alignItems="center" height="80px">
    <Half />
    <Box bg="themeSectionSeparator" height="48px" width="1px" />
    <Half />
  </HStack>
);

const Half = () => (
  <Box alignItems="center" flex={1} space={2}>
    <Skeleton height={4} rounded="sm" width="70%" />
    <Skeleton height={3} rounded="sm" width="70%" />
  </Box>
);
