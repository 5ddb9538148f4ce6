import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Skeleton } from "vornix/widgets/small/skeleton";
import { CardSkeletons } from "./card-skeletons";

/** Placeholder for the menu while it loads. */
export const MenuListingSkeleton = observer(function MenuListingSkeleton() {
  const { menuListModel, orderHistoryModel } = useMenuList();
  return (
    <Box accessibilityLabel="The menu is loading" accessible flex={1} overflow="hidden">
      <HStack
        alignItems="center"
        bg="menuListSkeletonCategoryNavigationBgColor"
        borderBottomWidth={1}
        borderColor="themeSectionSeparator"
        height="48px"
        px={4}
        space={6}
      >
        <Skeleton boxSize={5} rounded="full" />
        {[93, 123, 123].map((width, place) => (
          <Skeleton height={3} key={String(place)} rounded="sm" width={`${width}px`} />
        ))}
      </HStack>
      <Box px={4}>
        {orderHistoryModel.recentOrder && <LastMeal />}
        <Box alignItems="center" pb={4} pt={6}>
          <Skeleton height={7} rounded="sm" width="180px" />
        </Box>
        {menuListModel.isGridView ? <CardSkeletons count={8} /> : <ListSkeleton />}
      </Box>
    </Box>
  );
});

const LastMeal = () => (
  <Box pt={2} space={2}>
    <Box height="44px" justifyContent="center">
      <Skeleton height={3} rounded="sm" width="65%" />
    </Box>
    <Box bg="mobileBg" height="160px" px={4} rounded={16} shadow={2} space={5}>
      <Skeleton height={3} mt={6} rounded="sm" width="45%" />
      <HStack alignItems="center" space={4}>
        <Skeleton boxSize={12} rounded={6} />
        <Skeleton height={3} rounded="sm" width="60%" />
      </HStack>
    </Box>
  </Box>
);

const lines = [1, 2, 3, 4, 5];

const ListSkeleton = () => (
  <Box space={8}>
    {lines.map((line) => (
      <HStack justifyContent="space-between" key={line}>
        <Box space={3} width="60%">
          <Skeleton height={3} rounded="sm" width="90%" />
          <Skeleton height={3} rounded="sm" width="100%" />
          <Skeleton height={3} rounded="sm" width="70%" />
        </Box>
        <Box alignItems="flex-end" space={3}>
          <Skeleton height={3} rounded="sm" width={10} />
          <Skeleton height={9} rounded="md" width={24} />
        </Box>
      </HStack>
    ))}
  </Box>
);
