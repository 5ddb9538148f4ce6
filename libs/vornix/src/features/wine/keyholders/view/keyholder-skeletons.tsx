/*
 * Draws two static page placeholders from shared pieces: a footer bar, a block of text bars and,
 * for the list, cards. Nothing here reads a store or waits for data, so the caller decides when a
 * placeholder gives way to the page.
 */
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { Skeleton } from "vornix/ui/elements/skeleton";
import { VStack } from "vornix/ui/elements/stack";

/**
 * Spread first in each Skeleton, so that a prop written after it wins, as the footer's height of
 * 60px does over the 3 here.
 */
const bar = { startColor: "wineSkeletonItemBgColor", height: 3, rounded: "sm" } as const;

/**
 * The widths can't serve as keys, because 90% occurs twice.
 */
const Note = () => (
  <VStack mt={4} space={3}>
    {["90%", "75%", "85%", "80%", "90%", "45%"].map((width, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the bars stay in their order
      <Skeleton key={index} {...bar} width={width} />
    ))}
  </VStack>
);

const Footer = () => (
  <Box bg="wineSkeletonFooterBgColor" p={4}>
    <Skeleton {...bar} height="60px" />
  </Box>
);

/**
 * `hasButton` adds a short bar at the right for the Delete button, which a keyholder's card has
 * and the owner's lacks.
 */
const Card = ({ hasButton }: { hasButton?: boolean }) => (
  <VStack space={3}>
    <Skeleton {...bar} width="30%" />
    <VStack bg="wineSkeletonFooterItemBgColor" p={4} space={3}>
      <Box flexDirection="row" justifyContent="space-between">
        <Skeleton {...bar} width="45%" />
        {hasButton && <Skeleton {...bar} width="15%" />}
      </Box>
      <Skeleton {...bar} width="60%" />
      <Skeleton {...bar} width="40%" />
    </VStack>
  </VStack>
);

/** The placeholder of the list of keyholders. */
export const KeyHoldersLandingSkeleton = () => (
  <Box bg="mobileAppAuthBg" flex={1}>
    <Box bg="wineSkeletonFooterItemBgColor" height="150px" />
    <VStack flex={1} overflow="hidden" p={4} space={4}>
      <Card />
      <Card hasButton />
      <Note />
    </VStack>
    <Footer />
  </Box>
);

/** The placeholder of the form for a keyholder. */
export const AddKeyHolderSkeleton = () => (
  <Box bg="addKeyHolderSkeletonScrollViewBgColor" flex={1}>
    <VStack flex={1} overflow="hidden" p={4} space={8}>
      {["First Name", "Last Name", "Email"].map((field) => (
        <VStack key={field} space={4}>
          <Skeleton {...bar} width="40%" />
          <Divider bg="wineSkeletonDividerBgColor" />
        </VStack>
      ))}
      <Note />
    </VStack>
    <Footer />
  </Box>
);
