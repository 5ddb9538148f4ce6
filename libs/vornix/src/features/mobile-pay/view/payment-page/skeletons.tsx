import type { ReactNode } from "react";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Line } from "vornix/widgets/skeletons/line";
import { Skeleton } from "vornix/widgets/small/skeleton";

type Share = `${number}%`;

const Ends = ({ left, right }: { left: Share; right: Share }) => (
  <HStack alignItems="center" justifyContent="space-between">
    <Line width={left} />
    <Line width={right} />
  </HStack>
);

const Button = () => (
  <Box px={4}>
    <Skeleton height="60px" rounded="lg" />
  </Box>
);

/** The payment page while it loads. Only printed checks have a code at the top. */
export const CheckoutSkeleton = ({ hasCode }: { hasCode: boolean }) => (
  <Box aria-busy bg="mobilePaymentsScreenBg" flex={1}>
    <Box flex={1} overflow="hidden">
      {hasCode && (
        <VStack
          bg="mobilePayCheckoutHeadingSectionBgColor"
          height="70px"
          justifyContent="center"
          px={4}
          space={3}
        >
          <Ends left="28%" right="28%" />
          <Ends left="36%" right="40%" />
        </VStack>
      )}
      <VStack px={4} py={5} space={4}>
        <Ends left="30%" right="18%" />
        <Ends left="45%" right="12%" />
        <Ends left="20%" right="15%" />
      </VStack>
      <VStack bg="orderConfirmationBackground" px={4} py={5} space={4}>
        <HStack alignItems="center" space={3}>
          <Skeleton boxSize="24px" rounded="sm" />
          <Line width="45%" />
        </HStack>
        <Skeleton height={2} rounded="full" />
        <Line width="30%" />
      </VStack>
      <Box px={4} py={6}>
        <Ends left="20%" right="22%" />
      </Box>
      <Box height="8px" bg="mpTotalBottomSectionBgColor" />
      <VStack px={4} py={5} space={3}>
        <Line height={5} width="50%" />
        {[0, 1, 2, 3, 4].map((row) => (
          <HStack
            alignItems="center"
            borderColor="themeSectionSeparator"
            borderWidth={1}
            height="60px"
            key={row}
            px={3}
            rounded="lg"
            space={3}
          >
            <Skeleton height="28px" rounded="sm" width="42px" />
            <Line width="40%" />
          </HStack>
        ))}
      </VStack>
    </Box>
    <VStack pb={6} pt={4} space={4}>
      <Box px={4}>
        <Ends left="20%" right="20%" />
      </Box>
      <Button />
    </VStack>
  </Box>
);

const Part = ({ children }: { children: ReactNode }) => (
  <>
    <Divider bg="mobilePayCheckDividerColor" />
    <VStack space={4}>{children}</VStack>
  </>
);

/** The check's items while they load. */
export const CheckDetailsSkeleton = () => (
  <Box aria-busy bg="mobilePayCheckBackground" flex={1}>
    <VStack flex={1} overflow="hidden" px={5} py={6} space={6}>
      <VStack alignItems="center" space={3}>
        <Skeleton height="60px" mb={3} rounded="lg" width="180px" />
        <Line width="55%" />
        <Line width="45%" />
        <Line width="35%" />
      </VStack>
      <Part>
        <Ends left="60%" right="14%" />
        <Ends left="50%" right="14%" />
        <Ends left="65%" right="14%" />
        <Ends left="40%" right="14%" />
      </Part>
      <Part>
        <VStack alignItems="flex-end" space={4}>
          <Line width="45%" />
          <Line width="40%" />
          <Line height={5} width="55%" />
        </VStack>
      </Part>
      <Part>
        <VStack alignItems="center" space={4}>
          <Line width="40%" />
          <Line width="50%" />
          <Line width="30%" />
        </VStack>
      </Part>
    </VStack>
    <Box bg="mobilePayBgColor" pb={6} pt={3} shadow={9}>
      <Button />
    </Box>
  </Box>
);
