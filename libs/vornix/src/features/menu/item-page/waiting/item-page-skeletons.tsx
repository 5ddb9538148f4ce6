import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";

const cardsOf = (count: number) => Array.from({ length: count }, (_, index) => index);

/** The picture, name and price of a dish of which the phone knows nothing yet. */
export const HeadSkeleton = ({ isImageDisplayed }: { isImageDisplayed: boolean }) => (
  <Box>
    {isImageDisplayed && <Skeleton height="245px" />}
    <Box
      bg="menuItemDetailMenuSummaryBackgroundColor"
      mt={isImageDisplayed ? "-16px" : 0}
      p={5}
      roundedTop={isImageDisplayed ? 16 : 0}
      space={3}
    >
      <Line height={6} width="60%" />
      <Line height={5} width={20} />
      <Line />
      <Line width="90%" />
    </Box>
  </Box>
);

/** The choices of a dish, as they will stand below its description: cards, or lines of a list. */
export const ChoicesSkeleton = ({ isImageDisplayed }: { isImageDisplayed: boolean }) => (
  <Box>
    {[3, 2, 3].map((count, section) => (
      <Box key={String(section)}>
        <Skeleton height="56px" />
        {isImageDisplayed ? (
          <HStack overflow="hidden" px={4} py={5} space={3}>
            {cardsOf(count).map((card) => (
              <Card key={card} />
            ))}
          </HStack>
        ) : (
          <Box px={4} py={3} space={3}>
            {cardsOf(count).map((row) => (
              <Row key={row} />
            ))}
          </Box>
        )}
      </Box>
    ))}
  </Box>
);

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

const Row = () => (
  <HStack alignItems="center" minHeight="44px" space={3}>
    <Skeleton boxSize={6} rounded="sm" />
    <Line width="50%" />
  </HStack>
);
