import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";

interface SkeletonProps {
  /** Adds placeholders for the top of the page, such as the dish's name. */
  hasHead: boolean;
}

/** Placeholders for a dish's choices while it loads, for brands with pictures. */
export const MenuItemDetailsSkeleton = ({ hasHead }: SkeletonProps) => (
  <Box>
    {hasHead && <Skeleton height="245px" />}
    {hasHead && <Head mt="-16px" topRadiusValue={16} />}
    {[3, 2, 3].map((count, section) => (
      <Box key={String(section)}>
        <Heading />
        <HStack overflow="hidden" px={4} py={5} space={3}>
          {times(count, (key) => (
            <Card key={key} />
          ))}
        </HStack>
      </Box>
    ))}
  </Box>
);

/** Placeholders for a dish's choices while it loads, for brands without pictures. */
export const MenuItemDetailsListSkeleton = ({ hasHead }: SkeletonProps) => (
  <Box>
    {hasHead && <Head />}
    {[3, 3].map((count, section) => (
      <Box key={String(section)}>
        <Heading />
        <Box px={4} py={3} space={3}>
          {times(count, (key) => (
            <HStack alignItems="center" key={key} minHeight="44px" space={3}>
              <Skeleton boxSize={6} rounded="sm" />
              <Line width="50%" />
            </HStack>
          ))}
        </Box>
      </Box>
    ))}
  </Box>
);

const times = <Drawn,>(count: number, draw: (key: number) => Drawn) =>
  Array.from({ length: count }, (_, index) => draw(index));

const Head = (corners: { mt?: string; topRadiusValue?: number }) => (
  <Box
    bg="menuItemDetailMenuSummaryBackgroundColor"
    p={5}
    space={3}
    variant="borderRadiusValue"
    {...corners}
  >
    <Line height={6} width="60%" />
    <Line height={5} width={20} />
    <Line />
    <Line width="90%" />
  </Box>
);

const Heading = () => <Skeleton height="56px" />;

const Card = () => (
  <Box
    borderColor="#DCDCDC"
    borderWidth={1}
    overflow="hidden"
    radiusValue={8}
    variant="borderRadiusValue"
    width={32}
  >
    <Skeleton height={20} />
    <Box bg="white" p={3} space={2}>
      <Line width={16} />
      <Line width={12} />
    </Box>
  </Box>
);
