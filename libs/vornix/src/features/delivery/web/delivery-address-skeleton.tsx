/*
 * Imitates the layout of the address page with grey shapes: a heading, three fields, two rows of
 * tiles and a bar with two buttons. It reads no store, so it can render before one exists. The
 * outer box carries the "Loading" label for screen readers, as the shapes have no text.
 */
import { Box } from "vornix/ui/elements/box";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";

/**
 * The two blocks share the width equally; the page draws this row twice.
 */
const Tiles = () => (
  <HStack space={3}>
    <Skeleton flex={1} height="120px" rounded="lg" />
    <Skeleton flex={1} height="120px" rounded="lg" />
  </HStack>
);

/** The address page while its store loads. */
export const DeliveryAddressSkeleton = () => (
  <Box accessibilityLabel="Loading" accessible bg="role.page" flex={1}>
    <VStack flex={1} p={4} space={4}>
      <Skeleton height={6} rounded="sm" width="80%" />
      {["address", "suite", "type"].map((field) => (
        <Box
          key={field}
          bg="role.card"
          borderColor="role.line"
          borderWidth={1}
          justifyContent="center"
          minH="48px"
          px={3}
          rounded="md"
        >
          <Line width="40%" />
        </Box>
      ))}
      <Line width="30%" />
      <Tiles />
      <Tiles />
    </VStack>
    <HStack _web={{ position: "sticky" }} bg="role.card" bottom={0} p={4} space={3}>
      <Skeleton flex={1} height="48px" rounded="md" />
      <Skeleton flex={1} height="48px" rounded="md" />
    </HStack>
  </Box>
);
