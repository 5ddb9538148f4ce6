import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Skeleton } from "vornix/widgets/small/skeleton";

/** Placeholders for dish cards that are loading. */
export const CardSkeletons = ({ count }: { count: number }) => (
  <HStack flexWrap="wrap" justifyContent="space-between" rowGap={3}>
    {Array.from({ length: count }, (_, place) => (
      <Box
        bg="menuItemCardBg"
        borderColor="menuItemCardBorder"
        borderWidth={1}
        height="237px"
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        key={place}
        overflow="hidden"
        variant="boxBorderRadius"
        width="48.2%"
      >
        <Skeleton height="105px" />
        <Box flex={1} justifyContent="space-between" px={2.5} py={3}>
          <Box space={2}>
            <Skeleton height={3} rounded="sm" width="85%" />
            <Skeleton height={3} rounded="sm" width="35%" />
          </Box>
          <Skeleton alignSelf="flex-end" height={9} rounded="md" width="60%" />
        </Box>
      </Box>
    ))}
  </HStack>
);
