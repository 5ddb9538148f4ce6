import { CardSkeletons } from "vornix/features/menu/browse/waiting/card-skeletons";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { useInsets } from "vornix/ui/overlay/use-insets";
import { Skeleton } from "vornix/widgets/small/skeleton";

/** Shown while the menu's tab loads. */
export const MenuStackSkeleton = () => (
  <Box
    accessibilityLabel="The menu is loading"
    accessible
    bg="menuListingScrollBackground"
    flex={1}
    overflow="hidden"
    pt={`${useInsets().top}px`}
  >
    <HStack alignItems="center" height="60px" px={6} space={5}>
      <Skeleton flex={1} height="44px" rounded="md" />
      <Skeleton boxSize={7} rounded="sm" />
    </HStack>
    {[1, 2].map((bar) => (
      <HStack
        alignItems="center"
        borderBottomWidth={1}
        borderColor="themeSectionSeparator"
        height="48px"
        justifyContent="space-around"
        key={bar}
      >
        {[1, 2, 3].map((tab) => (
          <Skeleton height={3} key={tab} rounded="sm" width={20} />
        ))}
      </HStack>
    ))}
    <Box px={4}>
      <Box alignItems="center" pb={4} pt={6}>
        <Skeleton height={7} rounded="sm" width="180px" />
      </Box>
      <CardSkeletons count={8} />
    </Box>
  </Box>
);
